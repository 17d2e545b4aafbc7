/** Of an error only its text is written: a request's error holds the sign-in token, and crash reports copy the console. */
export const logger = {
  error: (...details: unknown[]) =>
    console.error(...details.map((detail) => (detail instanceof Error ? String(detail) : detail))),
};
