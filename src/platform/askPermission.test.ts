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
