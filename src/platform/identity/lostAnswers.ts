/** Operations of the identity service whose last answer was lost: what they were asked for may have been done. */
const lost = new Set<string>();

/** The operation by its name in the service's requests: "SignUp". */
export const isAnswerLost = (operation: string) => lost.has(operation);

/** Notes whether an answer comes. That of a server in trouble says as little as none. */
export async function watchAnswer(operation: string, answer: Promise<Response>): Promise<Response> {
  const status = await answer.then((response) => response.status).catch(() => 500);
  if (status >= 500) lost.add(operation);
  else if (status < 300) lost.delete(operation);
  return answer;
}

/**
 * What got no answer is sent again, by Amplify and by the user, and is then refused if it was done the first time. So
 * before a failure is told `isDone` looks. It has to prove that the change is there and is this user's own.
 */
export const unlessDone =
  <Input>(operation: string, change: (input: Input) => Promise<unknown>, isDone: (input: Input) => Promise<boolean>) =>
  async (input: Input): Promise<void> => {
    try {
      await change(input);
    } catch (error) {
      const isMade = isAnswerLost(operation) && (await isDone(input).catch(() => false));
      if (!isMade) throw error;
      lost.delete(operation);
    }
  };
