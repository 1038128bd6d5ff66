import { flush, Identify, identify, init, setUserId, track } from '@amplitude/analytics-react-native';
import { quiet } from '../quiet';
import type { Amplitude } from './types';

const ignoreFailure = (answer: { promise: Promise<unknown> }) => void answer.promise.catch(() => undefined);

export const amplitude: Amplitude = {
  initialize: quiet(
    (apiKey, { flushIntervalMs, tracksSessions }) =>
      init(apiKey, undefined, {
        flushIntervalMillis: flushIntervalMs,
        trackingSessionEvents: tracksSessions,
      }).promise,
  ),
  setUserId,
  track: (name, properties) => ignoreFailure(track(name, properties)),
  identify(userProperties) {
    const changes = new Identify();
    for (const [key, value] of Object.entries(userProperties)) changes.set(key, value);
    ignoreFailure(identify(changes));
  },
  flush: () => ignoreFailure(flush()),
};
