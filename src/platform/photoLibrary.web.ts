/** A page can't reach the device's photos. */
export const saveToPhotoLibrary = async (_uri: string): Promise<void> => {};
