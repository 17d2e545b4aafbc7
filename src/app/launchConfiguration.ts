import axios from 'axios';
import { create } from '@/api/client';
import { logEvent } from '@/platform/analytics';
import { appVersion, comesFromStore, isIOS } from '@/platform/device';
import { isConnected } from '@/platform/network';
import { sleep } from '@/utils/sleep';
import { maintenanceStatusUrl } from '@/utils/urls';

export interface LaunchConfiguration {
  version: { hasUpdate: boolean; required: boolean };
  maintenance: boolean;
  healthy: boolean;
  online: boolean;
}

const MaintenanceStatus = { Normal: 0, Maintenance: 1 } as const;
const UpdateStatus = { Optional: 2, Required: 3 } as const;

const NO_UPDATE = { hasUpdate: false, required: false };

const HEALTH_ATTEMPTS = 4;
const HEALTH_PAUSE = 500;
const NETWORK_PAUSE = 500;
/** For each request and its resends: on Android one that is never answered has no end. */
const LONGEST_WAIT = 10_000;
/** The maintenance document lies on a host of its own, without which the app works. */
const LONGEST_WAIT_FOR_DOCUMENT = 3000;

/** Whether this version may run, and whether there is a network and a service to run on. Never fails. */
export async function onLaunchAppConfiguration(): Promise<LaunchConfiguration> {
  const configuration = await askAround();
  const { version, maintenance, healthy, online } = configuration;
  logEvent('launch_config', {
    has_update: version.hasUpdate,
    required: version.required,
    is_maintenance: maintenance,
    is_healthy: healthy,
    is_online: online,
  });
  return configuration;
}

async function askAround(): Promise<LaunchConfiguration> {
  // The device knows at once what the service's silence would tell late.
  if (!(await networkCheck())) return { version: NO_UPDATE, maintenance: true, healthy: false, online: false };
  const [version, maintenance, healthy] = await Promise.all([
    inTime(isUpdateNeeded(), NO_UPDATE),
    inTime(getMaintenanceStatus(), false, LONGEST_WAIT_FOR_DOCUMENT),
    inTime(launchHealthCheck(), false),
  ]);
  // The network may have gone meanwhile.
  return { version, maintenance, healthy, online: healthy || (await networkCheck()) };
}

const inTime = <Answer>(probe: Promise<Answer>, otherwise: Answer, longest = LONGEST_WAIT) =>
  Promise.race([probe, sleep(longest).then(() => otherwise)]);

/** Android gives an app its network back only a moment after the return from the background. */
async function networkCheck() {
  const hasNetwork = () => isConnected().catch(() => false);
  if (await hasNetwork()) return true;
  await sleep(NETWORK_PAUSE);
  return hasNetwork();
}

async function isUpdateNeeded() {
  if (!comesFromStore) return NO_UPDATE;
  try {
    const { Version } = create();
    const { data } = await (isIOS ? Version.checkVersionIOS(appVersion) : Version.checkVersionAndroid(appVersion));
    const required = data?.status === UpdateStatus.Required;
    return { hasUpdate: required || data?.status === UpdateStatus.Optional, required };
  } catch {
    return NO_UPDATE;
  }
}

/** That the document can't be read is no maintenance. */
async function getMaintenanceStatus() {
  try {
    const { data } = await axios.get(maintenanceStatusUrl);
    return data?.status === MaintenanceStatus.Maintenance;
  } catch {
    return false;
  }
}

async function launchHealthCheck() {
  for (let attempt = 0; attempt < HEALTH_ATTEMPTS; attempt++) {
    try {
      await create().Monitor.healthcheck();
      return true;
    } catch {
      await sleep(HEALTH_PAUSE);
    }
  }
  return false;
}
