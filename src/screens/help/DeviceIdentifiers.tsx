/*
 * Lists the device's identifiers with links that copy them, and lets a tester fetch the remote
 * config at once. Token and ids are read from their services on each render. The time of the last
 * fetch is held in state instead, because a new value in the service would not by itself cause a
 * render.
 */
import { useState } from 'react';
import { Button, Text, View } from '@/components';
import { useCopiedIndication } from '@/components/hooks/useCopiedIndication';
import { AdjustService } from '@/services/analytics/outlets/AdjustService';
import { DeviceService } from '@/services/DeviceService';
import { RemoteConfigService } from '@/services/remoteConfig';

/**
 * `alignSelf` keeps the link as wide as its label, so that the rest of the row doesn't react to a
 * press.
 */
function ActionLink({ id, label, onPress }: { id: string; label: string; onPress(): unknown }) {
  return (
    <Button.Unstyled id={id} onPress={onPress} style={{ alignSelf: 'flex-start' }}>
      <Text.CtaButton fontColor="$colors-interactionPrimary">{label}</Text.CtaButton>
    </Button.Unstyled>
  );
}

/** What support and testers ask a device for. */
export function DeviceIdentifiers() {
  const { copy } = useCopiedIndication();
  // The initializer function reads the service on the first render only; later values come through
  // the refresh below.
  const [lastFetch, setLastFetch] = useState(() => RemoteConfigService.getLastFetchValue());
  const token = DeviceService.getFCMToken();
  const deviceId = DeviceService.getUniqueID();
  const adid = AdjustService.getAdid();

  const onRefreshTokenHandler = async () => {
    // A failed fetch is ignored, and the time is read again either way. Waiting comes first, as
    // the value read before the fetch ends would still be the old one.
    await RemoteConfigService.initialize(true).catch(() => undefined);
    setLastFetch(RemoteConfigService.getLastFetchValue());
  };

  // The Adjust block is left out while there is no id, so that no link offers to copy an empty
  // value.
  return (
    <View.Row paddingHorizontal="mediumLarge">
      <View.Column flex={1}>
        <View.Column backgroundColor="$colors-baseTint">
          <ActionLink id="copy_fcm_token" label="Copy FCM Token:" onPress={() => copy(token)} />
          <Text.BodyTiny selectable>{token}</Text.BodyTiny>
        </View.Column>
        <Text.BodySmall> </Text.BodySmall>
        <View.Divider backgroundColor="$colors-baseGrayLight" />
        <ActionLink id="fetch_fcm_token" label="Fetch Remote Config Now" onPress={onRefreshTokenHandler} />
        <Text.BodySmall>Last Remote Config Fetch:</Text.BodySmall>
        <Text.BodySmall>{lastFetch}</Text.BodySmall>
        <View.Divider backgroundColor="$colors-baseGrayLight" />
        <ActionLink
          id="copy_device_unique_id"
          label="Copy Device Unique ID:"
          onPress={() => copy(deviceId)}
        />
        <Text.BodySmall selectable>{deviceId}</Text.BodySmall>
        <View.Divider backgroundColor="$colors-baseGrayLight" />
        {adid && (
          <>
            <ActionLink
              id="copy_device_unique_id"
              label="Copy Adjust Device Unique ID:"
              onPress={() => copy(adid)}
            />
            <Text.BodySmall selectable>{adid}</Text.BodySmall>
          </>
        )}
      </View.Column>
    </View.Row>
  );
}
