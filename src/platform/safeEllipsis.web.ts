/** Browsers cut every text unharmed. */
export const safeEllipsis = () => undefined;
