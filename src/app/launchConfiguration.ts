import axios from 'axios';
import { create } from '@/api/client';
import { logEvent } from '@/platform/analytics';
import { appVersion, comesFromStore, isIOS } from '@/platform/device';
import { isConnected } from '@/platform/network';
import { inTime } from '@/utils/inTime';
import { sleep } from '@/utils/sleep';
import { maintenanceStatusUrl } from '@/utils/urls';

export interface LaunchConfiguration {
  version: { hasUpdate: boolean; required: boolean };
  maintenance: boolean;
  healthy: boolean;
  online: boolean;
}

type Tell = (answer: Partial<LaunchConfiguration>) => void;

const MaintenanceStatus = { Normal: 0, Maintenance: 1 } as const;
const UpdateStatus = { Optional: 2, Required: 3 } as const;

export const NO_UPDATE = { hasUpdate: false, required: false };

const HEALTH_ATTEMPTS = 4;
const HEALTH_PAUSE = 500;
const NETWORK_PAUSE = 500;

/**
 * Asks whether this version may run, and whether there is a network and a service to run on. Tells each answer when it
 * comes, as silence says nothing of any. Never fails.
 */
export async function onLaunchAppConfiguration(tell: Tell): Promise<void> {
  const found = { version: NO_UPDATE, maintenance: false, healthy: true, online: true };
  const learn: Tell = (answer) => {
    Object.assign(found, answer);
    tell(answer);
  };
  await inTime(askAround(learn)).catch(() => undefined);
  logEvent('launch_config', {
    has_update: found.version.hasUpdate,
    required: found.version.required,
    is_maintenance: found.maintenance,
    is_healthy: found.healthy,
    is_online: found.online,
  });
}

async function askAround(learn: Tell) {
  // The device knows at once what the service's silence would tell late.
  if (!(await networkCheck())) return learn({ maintenance: true, healthy: false, online: false });
  learn({ online: true });
  await Promise.all([
    isUpdateNeeded().then((version) => learn({ version })),
    getMaintenanceStatus().then((maintenance) => learn({ maintenance })),
    // The network may have gone meanwhile.
    launchHealthCheck().then(async (healthy) => learn({ healthy, online: healthy || (await networkCheck()) })),
  ]);
}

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
