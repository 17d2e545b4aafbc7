/** By operation of the identity service, the request whose answer was lost: what it asked for may have been done. */
const lost = new Map<string, unknown>();

/** The operation by its name in the service's requests: "SignUp". */
export const isAnswerLost = (operation: string) => lost.has(operation);

/**
 * Notes whether an answer comes. That of a server in trouble says as little as none. Only the same request can be refused
 * because it has been done, so another one ends the note: a wrong password that is typed later is just wrong.
 */
export async function watchAnswer(operation: string, request: unknown, answer: Promise<Response>): Promise<Response> {
  if (lost.get(operation) !== request) lost.delete(operation);
  const status = await answer.then((response) => response.status).catch(() => 500);
  if (status >= 500) lost.set(operation, request);
  else if (status < 300) lost.delete(operation);
  return answer;
}

/** Whether the service has said no. Without a network, or from a server in trouble, errors have other names. */
export const isRefusal = (error: unknown) => error instanceof Error && /^(?!Internal).*Exception$/.test(error.name);

/** A sign-in whose answer was lost has used up its challenge: sent again, it is refused like a wrong password. */
export const withNewChallenge = <Result>(enter: () => Promise<Result>) =>
  enter().catch((error: Error) => {
    if (error.name !== 'NotAuthorizedException' || !isAnswerLost('RespondToAuthChallenge')) throw error;
    return enter();
  });

/**
 * What got no answer is sent again, by Amplify and by the user, and is then refused if it was done the first time. So
 * before a failure is told `isDone` looks. It has to prove that the change is there and is this user's own. If the look
 * fails too, that is told: the refusal may be untrue, and the next press looks again.
 */
export const unlessDone =
  <Input>(operation: string, change: (input: Input) => Promise<unknown>, isDone: (input: Input) => Promise<boolean>) =>
  async (input: Input): Promise<void> => {
    try {
      await change(input);
    } catch (error) {
      const isMade =
        isAnswerLost(operation) &&
        (await isDone(input).catch((failure) => {
          if (isRefusal(failure)) return false;
          throw failure;
        }));
      if (!isMade) throw error;
      lost.delete(operation);
    }
  };
