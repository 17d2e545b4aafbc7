/** On phones every list can be dragged as it is. */
export const enableMouseDrag = () => {};
