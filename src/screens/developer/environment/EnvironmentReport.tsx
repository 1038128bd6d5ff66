/*
 * Shows the API address built into the app above the override passed in, and an empty override
 * reads as None.
 */
import { Text, View } from '@/components';
import { buildSettings } from '@/utils/buildSettings';

export function EnvironmentReport({ override }: { override: string }) {
  return (
    <View.Column alignItems="center">
      <Text.BodyBold>Default Environment</Text.BodyBold>
      <Text.Body textAlign="center">{buildSettings.API_URL}</Text.Body>
      <Text.BodyBold>API Url Override</Text.BodyBold>
      <Text.Body textAlign="center">{override || 'None'}</Text.Body>
    </View.Column>
  );
}
