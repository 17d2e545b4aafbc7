export const logger = {
  error: (...details: unknown[]) => console.error(...details),
};
