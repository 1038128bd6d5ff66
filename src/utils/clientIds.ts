/** Marks the id of a model that was made on this device and that the server does not know yet. */
export const CLIENT_ID_PREFIX = 'client_';

/** The time in milliseconds and eight random digits. */
export const generateUniqId = () => `${Date.now()}${Math.random().toFixed(10).slice(4)}`;

export const generateClientId = () => `${CLIENT_ID_PREFIX}${generateUniqId()}`;

export const isClientId = (id: unknown): id is string =>
  typeof id === 'string' && id.includes(CLIENT_ID_PREFIX);
