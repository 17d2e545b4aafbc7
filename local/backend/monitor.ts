/*
 * Answers the health check with a fixed status, reading no state.
 */
import { monitorOperations } from '@/api/operations/monitor';
import { group } from './handlers';

export const monitor = group(monitorOperations, { healthcheck: () => ({ status: 'ok' }) });
