/** Phones have fingers: their lists can be dragged as they are. */
export const enableMouseDrag = () => {};
