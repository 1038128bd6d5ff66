import mapValues from 'lodash/mapValues';
import { isClientId } from '@/utils/clientIds';

/**
 * Client ids that the server has replaced since the app started. A screen opened before the commit still
 * names the model by the old id.
 */
const serverIds = new Map<string, string>();

export const rememberServerId = (clientId: string, serverId: string) => serverIds.set(clientId, serverId);

export function getCurrentId(id: string): string {
  const next = serverIds.get(id);
  return next ? getCurrentId(next) : id;
}

/** The same fields, every replaced client id among them by its server id. */
export const withCurrentIds = <T extends object>(fields: T) =>
  mapValues(fields, (value) => (isClientId(value) ? getCurrentId(value) : value)) as T;
