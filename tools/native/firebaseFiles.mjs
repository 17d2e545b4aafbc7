import { mkdirSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';

const PROJECT = 'pilvo-local';
const SENDER = '100000000000';
/** No key, but of a key's form: Firebase ends the app at its start otherwise. */
const KEY = 'A'.padEnd(39, '0');

const appId = (platform) => `1:${SENDER}:${platform}:0000000000000000`;

const json = (packageName) =>
  JSON.stringify({
    project_info: { project_number: SENDER, project_id: PROJECT },
    client: [
      {
        client_info: { mobilesdk_app_id: appId('android'), android_client_info: { package_name: packageName } },
        api_key: [{ current_key: KEY }],
      },
    ],
    configuration_version: '1',
  });

const plist = (bundleId) => `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>
  <key>API_KEY</key><string>${KEY}</string>
  <key>BUNDLE_ID</key><string>${bundleId}</string>
  <key>GCM_SENDER_ID</key><string>${SENDER}</string>
  <key>GOOGLE_APP_ID</key><string>${appId('ios')}</string>
  <key>PLIST_VERSION</key><string>1</string>
  <key>PROJECT_ID</key><string>${PROJECT}</string>
</dict></plist>
`;

/**
 * No native project can be generated without the two files of the Firebase console. Where the build values name none,
 * made-up ones are written into `folder`: the app then runs, without push messages and analytics. Gives both paths as
 * build values.
 */
export function firebaseFiles(folder) {
  const { env } = process;
  const write = (name, content) => {
    mkdirSync(folder, { recursive: true });
    writeFileSync(resolve(folder, name), content);
    return resolve(folder, name);
  };
  return {
    GOOGLE_SERVICES_JSON: env.GOOGLE_SERVICES_JSON || write('google-services.json', json(env.ANDROID_APP_ID)),
    GOOGLE_SERVICES_PLIST: env.GOOGLE_SERVICES_PLIST || write('GoogleService-Info.plist', plist(env.IOS_BUNDLE_ID)),
  };
}
