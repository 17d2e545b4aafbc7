import type { Router } from '../http';

/** What the app asks outside the backend, without a token: the maintenance status. */
export function registerGateway(router: Router) {
  router.on('GET', '/gateway/{stage}/maintenance', () => Response.json({ status: 0 }));
}
