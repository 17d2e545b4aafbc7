/** Console output of the app: errors only. */
export const logger = {
  error: (...details: unknown[]) => console.error(...details),
};
