/** Makes a function that runs each step when the one before it has ended, however many are asked for at once. */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const mine = last.then(step);
    last = mine.catch(() => undefined);
    return mine;
  };
}
