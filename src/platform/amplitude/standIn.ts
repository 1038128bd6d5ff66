import { platformLog } from '../log';
import type { Amplitude } from './types';

const record = (call: string, ...args: unknown[]) => platformLog.record('amplitude', call, args);

export const amplitude: Amplitude = {
  initialize: (_apiKey, options) => record('initialize', options),
  setUserId: (userId) => record('setUserId', userId),
  track: (name, properties) => record('track', name, properties),
  identify: (userProperties) => record('identify', userProperties),
  flush: () => record('flush'),
};
