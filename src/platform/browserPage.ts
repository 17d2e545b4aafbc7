/** Only a browser has a page around the app. */
export const drawColumn = () => {};

export const keepZoom = () => {};

export const asDialog = (_modal: unknown) => {};

export const stayOut = (_view: unknown) => {};

export const inertIf = (_isInert: boolean): object => ({});

export const keepCoveredLayouts = () => {};

export const setPageLanguage = (_tag: string) => {};

export const isPageOutdated = async () => false;
