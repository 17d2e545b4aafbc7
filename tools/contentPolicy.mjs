/** Analytics, whose script is the only one of Google's that the page loads. */
const TAG_MANAGER = 'https://www.googletagmanager.com';

/** Each by its name: below googleapis.com also stand files that anybody may store there. */
const GOOGLE = [
  'firebase.googleapis.com',
  'firebaseinstallations.googleapis.com',
  'firestore.googleapis.com',
  'identitytoolkit.googleapis.com',
  'securetoken.googleapis.com',
  '*.google-analytics.com',
  '*.analytics.google.com',
].map((host) => `https://${host}`);

/**
 * What the published page may load and which hosts it talks to, from the build values. Embedded posts inherit it. Pictures,
 * videos and pages in a frame come from wherever a record says.
 */
export function contentPolicy({ LOCAL_SERVICES_URL: local, EMBED_HOSTS = '', CONNECT_HOSTS = '', ...env }) {
  const localHost = local === 'page' || !local ? '' : new URL(local).origin;
  // An embedded post opens a frame of its own, and there Firefox doesn't take 'self' for the page's address.
  const frameHost = local === 'page' ? 'http://127.0.0.1:*' : localHost;
  const hostOf = (address) =>
    address.startsWith('{local}')
      ? localHost
      : new URL(address.includes('://') ? address : `https://${address}`).origin;
  const addresses = [
    env.IOS_API_BASE_URL,
    env.FUNCTION_GATEWAY_URL,
    env.BUS_TIMETABLE_URL,
    env.MAP_STYLE_URL,
    env.AWS_EMAIL_OAUTH_DOMAIN,
    env.AWS_OAUTH_DOMAIN,
    env.SENTRY_DSN,
    !local && `cognito-idp.${env.AWS_REGION}.amazonaws.com`,
  ];
  const services = [...new Set(addresses.filter(Boolean).map(hostOf))].join(' ');
  const tagManager = local ? '' : TAG_MANAGER;
  const google = local ? '' : GOOGLE.join(' ');
  return [
    `default-src 'self'`,
    `script-src 'self' ${localHost} ${EMBED_HOSTS} ${tagManager}`,
    `style-src 'self' 'unsafe-inline' ${EMBED_HOSTS}`,
    `connect-src 'self' blob: data: ${services} ${EMBED_HOSTS} ${CONNECT_HOSTS} ${tagManager} ${google}`,
    `img-src 'self' https: blob: data: ${localHost}`,
    `media-src 'self' https: blob: data: ${localHost}`,
    `frame-src 'self' https: ${frameHost}`,
    `font-src 'self' data:`,
    `worker-src 'self' blob:`,
    `object-src 'none'`,
  ]
    .map((rule) => rule.replace(/ +/g, ' ').trim())
    .join('; ');
}
