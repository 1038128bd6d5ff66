import { deviceInfo } from '@/platform/deviceInfo';
import { buildSettings } from '@/utils/buildSettings';
import { isAndroid } from '@/utils/platform';
import { camelCase } from '@/utils/words';

/** The name under which the messaging account knows this build's push certificate. */
export function getPushIntegrationName(env = buildSettings.ENV): string {
  if (env === 'prod') return 'cairnly';
  if (env === 'staging' && isAndroid) return deviceInfo.getApplicationId();
  return camelCase(`cairnly_${env}_${isAndroid ? 'GCM' : 'APNS'}`);
}
