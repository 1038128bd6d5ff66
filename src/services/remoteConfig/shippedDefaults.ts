import { mapObject } from '@/utils/objects';
import { generalConfiguration } from './generalConfiguration';

type Defaults = Record<string, object>;

const remoteConfigTransform = (value: object): string =>
  JSON.stringify({ _meta: { variant: 'app default' }, ...value });

export const transformRemoteConfigKeys = (defaults: Defaults) => mapObject(defaults, remoteConfigTransform);

let defaults = transformRemoteConfigKeys(generalConfiguration);

/** Takes the link map, the page catalogue and the page templates, which belong to files above this one. */
export function registerRemoteConfigDefaults(more: Defaults) {
  defaults = { ...defaults, ...transformRemoteConfigKeys(more) };
}

/** Key to JSON text. */
export const getShippedDefaults = (): Record<string, string> => defaults;
