/** A page that has both scripts and the app's own origin could read the sign-in tokens, so none gets both. */
export function sandboxOf(address: URL | undefined, isMeasured: boolean) {
  const links = 'allow-popups allow-popups-to-escape-sandbox';
  const isOtherSite = address && /^https?:$/.test(address.protocol) && address.origin !== location.origin;
  if (isOtherSite) return `${links} allow-scripts allow-same-origin allow-forms allow-presentation`;
  return address && isMeasured ? `${links} allow-same-origin` : `${links} allow-scripts`;
}
