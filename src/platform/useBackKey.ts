export interface History {
  canGoBack: () => boolean;
  goBack: () => void;
  getRootState: () => unknown;
}

/** The navigator itself follows the phone's back key and gesture. */
export const useBackKey = (_history: History) => (): void => {};
