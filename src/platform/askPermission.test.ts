import { AppState, type AppStateStatus } from 'react-native';
import { askPermission } from '@/platform/askPermission';

test('questions come one at a time, a refusal holds up no other, and what is allowed is never asked', async () => {
  const allowed = new Set(['position']);
  const asked: string[] = [];
  let answer = (_: boolean) => {};
  const ask = (name: string) =>
    askPermission(
      async () => allowed.has(name),
      () => {
        asked.push(name);
        return new Promise<void>(
          (resolve, reject) => (answer = (yes) => (yes ? resolve(void allowed.add(name)) : reject())),
        );
      },
    );

  const [messages, camera, position] = [ask('messages'), ask('camera'), ask('position')];
  expect(await position).toBe(true);
  expect(asked).toEqual(['messages']);
  answer(false);
  await expect(messages).rejects.toBeUndefined();
  expect(asked).toEqual(['messages', 'camera']);
  answer(true);
  expect(await camera).toBe(true);
});

test('a question that an iPhone takes away as it is locked counts as refused, one that is still there is waited for', async () => {
  jest.useFakeTimers();
  const listened = jest.spyOn(AppState, 'addEventListener');
  const becomes = (state: AppStateStatus) => {
    jest.replaceProperty(AppState, 'currentState', state);
    listened.mock.lastCall?.[1](state as never);
  };
  const answered = jest.fn();
  void askPermission(
    async () => false,
    () => new Promise(() => {}),
  ).then(answered);
  await jest.advanceTimersByTimeAsync(0);

  becomes('active');
  await jest.advanceTimersByTimeAsync(500);
  becomes('inactive');
  await jest.advanceTimersByTimeAsync(5000);
  expect(answered).not.toHaveBeenCalled();

  becomes('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(answered).toHaveBeenCalledWith(false);
});
