import { Text, View } from '@/components';
import { DeviceService } from '@/services/DeviceService';
import { isDebugMode } from '@/services/debugMode';
import { buildSettings } from '@/utils/buildSettings';
import { DeviceIdentifiers } from './DeviceIdentifiers';

/** The running version, and in test builds or debug mode the device's identifiers. */
export function AppVersion() {
  return (
    <View.Column>
      <View.Row justifyContent="center">
        <Text.BodySmall marginRight="large">Version: {DeviceService.getVersion()}</Text.BodySmall>
        <Text.BodySmall>Build No: {DeviceService.getBuildNumber()}</Text.BodySmall>
      </View.Row>
      {(buildSettings.ENV !== 'prod' || isDebugMode()) && <DeviceIdentifiers />}
    </View.Column>
  );
}
