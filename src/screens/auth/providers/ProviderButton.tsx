import type { ComponentProps } from 'react';
import { Button, useOfflineGuardedCallback } from '@/components';
import { loginEventPrefix } from '@/services/analytics/eventNames';
import type { AuthProvider } from './types';

interface Props extends Pick<ComponentProps<typeof Button.Auth>, 'title' | 'uri' | 'tintColor' | 'border'> {
  provider: AuthProvider;
  logIn(): unknown;
}

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

export function ProviderButton({ provider, logIn, ...props }: Props) {
  const onPress = useOfflineGuardedCallback(() => logIn(), onlineOnly);
  return (
    <Button.Auth
      {...props}
      backgroundColor="$colors-baseWhite"
      testID={`continue_with_${provider}`}
      eventID={`${loginEventPrefix}${provider}`}
      onPress={onPress}
    />
  );
}
