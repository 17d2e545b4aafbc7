/** What has had the focus, the latest last. For the browser's modules: phones do this for their screen readers. */
let trail: HTMLElement[] = [];

export const rememberFocus = () =>
  document.addEventListener('focusin', ({ target }) => {
    trail = [...trail.filter((element) => element.isConnected && element !== target), target as HTMLElement];
  });

/**
 * To be called when a screen or dialog may have closed. The focus goes back to what opened it; a newly opened screen,
 * which only covers the last holder, begins without any.
 */
export function returnFocus() {
  if (document.activeElement !== document.body) return;
  const opener = trail.findLast((element) => element.isConnected);
  if (opener?.getClientRects().length) opener.focus({ preventScroll: true });
}
