export const dismissActionSheet = (): void => undefined;
