/**
 * In ms: after this long no answer will come. In the mountains, underground or abroad one takes 20 s, and may wait behind
 * others; on Android a request that is never answered has no end. How long users see nothing is another question, which a
 * spinner answers.
 */
export const NO_ANSWER_AFTER = 60_000;

/** Fails once no answer will come. */
export const inTime = <Answer>(answer: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer came')), NO_ANSWER_AFTER);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
