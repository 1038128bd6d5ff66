import { Text, View } from '@/components';
import { DeviceService } from '@/services/DeviceService';
import { isDebugMode } from '@/services/debugMode';
import { DeviceIdentifiers } from './DeviceIdentifiers';

/** The running version, and in debug mode the device's identifiers; test builds have them among the developer tools. */
export function AppVersion() {
  return (
    <View.Column>
      <View.Row justifyContent="center">
        <Text.BodySmall marginRight="large">Version: {DeviceService.getVersion()}</Text.BodySmall>
        <Text.BodySmall>Build No: {DeviceService.getBuildNumber()}</Text.BodySmall>
      </View.Row>
      {isDebugMode() && <DeviceIdentifiers />}
    </View.Column>
  );
}
