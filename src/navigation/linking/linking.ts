import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { buildSettings } from '@/utils/buildSettings';

export function linking(): LinkingOptions<ParamListBase> {
  return {
    prefixes: [`${buildSettings.DEEP_LINK_SCHEME}://`],
    config: { screens: { Root: { screens: { Search: '' } } } } as LinkingOptions<ParamListBase>['config'],
  };
}
