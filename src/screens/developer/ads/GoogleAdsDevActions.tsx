/*
 * Shows the current ad test settings above the buttons that change them. The values come from
 * useGoogleAdState and the changes go through the handlers in testDevice, so the component keeps
 * no state of its own. Of the three buttons, just the device ID one needs dispatch, because its
 * flow opens a prompt and writes to the UI state.
 */
import { Text, View } from '@/components';
import useGoogleAdState from '@/marketing/ads/useGoogleAdState';
import { useAppDispatch } from '@/store/react';
import { DeveloperButton } from '../DeveloperButton';
import { handleToggleProductionAds, openAdInspector, showTestDeviceOptions } from './testDevice';

/**
 * React renders booleans as nothing, so the flags have to become words to be seen.
 */
const yesOrNo = (value: boolean) => (value ? 'Yes' : 'No');

/**
 * Used at the top and the bottom to set the section apart from the rest of the panel.
 */
const Line = () => <View.Divider marginTop="base" marginBottom="medium" />;

export function GoogleAdsDevActions() {
  const dispatch = useAppDispatch();
  const { isTestModeEnabled, testDeviceId, showProductionAds } = useGoogleAdState();
  return (
    <View.Column gap="base">
      <Line />
      <Text.Title>Google Ads Testing</Text.Title>
      <Text.Body textAlign="center">Test ads enabled: {yesOrNo(isTestModeEnabled)}</Text.Body>
      <Text.Body textAlign="center">Test device ID: {testDeviceId}</Text.Body>
      <Text.Body textAlign="center">Showing production ads: {yesOrNo(showProductionAds)}</Text.Body>
      <DeveloperButton
        label="Set Test Device ID"
        eventID="set_test_device_id"
        onPress={() => showTestDeviceOptions(dispatch)}
      />
      <DeveloperButton
        label="Toggle Show Production Ads"
        eventID="toggle_show_production_ads"
        onPress={handleToggleProductionAds}
      />
      <DeveloperButton label="Open Ad Inspector" eventID="open_ad_inspector" onPress={openAdInspector} />
      <Line />
    </View.Column>
  );
}
