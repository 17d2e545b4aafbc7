/*
 * Declares a single GET without parameters, whose reply stays untyped.
 */
import { get } from '@/api/operation';

export const monitorOperations = {
  healthcheck: get<() => unknown>('/monitor/healthcheck'),
};
