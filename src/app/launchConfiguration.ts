import axios from 'axios';
import { create } from '@/api/client';
import { logEvent } from '@/platform/analytics';
import { appVersion, isIOS } from '@/platform/device';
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

const HEALTH_ATTEMPTS = 4;
const HEALTH_PAUSE = 500;

/** Whether this version may run, and whether there is a network and a service to run on. Never fails. */
export async function onLaunchAppConfiguration(): Promise<LaunchConfiguration> {
  const [version, maintenance, healthy, online] = await Promise.all([
    isUpdateNeeded(),
    getMaintenanceStatus(),
    launchHealthCheck(),
    networkCheck(),
  ]);
  logEvent('launch_config', {
    has_update: version.hasUpdate,
    required: version.required,
    is_maintenance: maintenance,
    is_healthy: healthy,
    is_online: online,
  });
  return { version, maintenance, healthy, online };
}

async function isUpdateNeeded() {
  try {
    const { Version } = create();
    const { data } = await (isIOS ? Version.checkVersionIOS(appVersion) : Version.checkVersionAndroid(appVersion));
    const required = data?.status === UpdateStatus.Required;
    return { hasUpdate: required || data?.status === UpdateStatus.Optional, required };
  } catch {
    return { hasUpdate: false, required: false };
  }
}

/** Being offline counts as maintenance; that the document can't be read doesn't. */
async function getMaintenanceStatus() {
  try {
    if (!(await isConnected())) return true;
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

const networkCheck = () => isConnected().catch(() => false);
