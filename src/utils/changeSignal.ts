/** For state that is kept outside the store: `tell` of each change, and give `subscribe` to `useSyncExternalStore`. */
export function changeSignal() {
  const listeners = new Set<() => void>();
  return {
    tell: () => listeners.forEach((listener) => listener()),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
