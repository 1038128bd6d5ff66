/*
 * Lets a developer pick a backend host and makes it the target of the API address. The form passes
 * its selection to the host state; setting it asks for confirmation and then runs
 * callSetEnvOverrides, which signs out, works out the new address and stores it with the host.
 * Verifying shows the address built into the app beside the override held in the store.
 */
import { useCallback, useState } from 'react';
import { logout } from '@/actions/session/logout';
import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { Form } from '@/components/form/Form';
import { FormRadioButtonGroup } from '@/components/form/fields/FormRadioButtonGroup';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { selectApiUrlOverride } from '@/store/devOverrides/devOverridesSelectors';
import { setDevOverrides } from '@/store/devOverrides/devOverridesSlice';
import { useAppDispatch, useAppStore } from '@/store/react';
import type { AppThunk } from '@/store/types';
import { buildSettings } from '@/utils/buildSettings';
import { environmentHosts } from '../developerSettings';
import { getApiUrlOn } from './getApiUrlOn';

/**
 * An empty override reads as None, by the same truthiness test that makes callSetEnvOverrides fall
 * back to the built-in address.
 */
function EnvironmentReport({ override }: { override: string }) {
  return (
    <View.Column alignItems="center">
      <Text.BodyBold>Default Environment</Text.BodyBold>
      <Text.Body textAlign="center">{buildSettings.API_URL}</Text.Body>
      <Text.BodyBold>API Url Override</Text.BodyBold>
      <Text.Body textAlign="center">{override || 'None'}</Text.Body>
    </View.Column>
  );
}

/**
 * Built once at load, so the radio group gets the same array on each render. The host is both
 * label and value, so the selection can go to getApiUrlOn unchanged.
 */
const options = environmentHosts.map((host) => ({ label: host, value: host }));

/** Signs out first, so that no request of the old session reaches the new host. */
const callSetEnvOverrides =
  (host: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Must be awaited: if the sign-out rejects, the lines below do not run and the overrides stay
    // as they were.
    await dispatch(logout());
    const address = selectApiUrlOverride(getState()) || buildSettings.API_URL;
    dispatch(setDevOverrides({ apiHostOverride: host, apiUrlOverride: getApiUrlOn(host, address) }));
  };

/** Points the app at another backend. */
export function ApiEndpointOverride() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  // Undefined until a host is picked; until then the Set button is disabled and confirm does
  // nothing.
  const [host, setHost] = useState<string>();
  // Kept stable so that the re-render caused by setHost does not hand the form a new watcher. The
  // empty dependency list is enough because React never changes setHost.
  const watchValues = useCallback(
    (_: unknown, values: { environment?: string }) => setHost(values.environment),
    [],
  );

  // The prompt's action closes over the host selected when it was opened, so the host that was
  // confirmed is the one applied.
  const confirm = () =>
    host &&
    dispatch(
      showPrompt({
        title: 'Changing Environment',
        description:
          'Not that data already loaded will remain in the app.  It is best to switch environment on a fresh install to avoid data clashes.',
        leftButtonConfig: { label: 'Nah...' },
        rightButtonConfig: { label: 'DO IT!', action: () => dispatch(callSetEnvOverrides(host)) },
      }),
    );
  // The override is read from the store at the press and passed as a plain prop, so an open report
  // does not follow later changes.
  const verify = () =>
    dispatch(
      showPrompt({
        customJsx: <EnvironmentReport override={selectApiUrlOverride(getState())} />,
        rightButtonConfig: { label: 'OK' },
      }),
    );

  return (
    <View.Column paddingVertical="mediumLarge" marginBottom="mediumLarge" style={styles.box}>
      <Text.Title textAlign="left" marginBottom="base">
        Environment Switcher
      </Text.Title>
      <Form disableHeader watchValues={watchValues}>
        <FormRadioButtonGroup.SpaceBetween id="environment" options={options} />
      </Form>
      <Button.Primary id="set_env" disabled={!host} onPress={confirm}>
        <Text.CtaButton fontColor="$colors-baseWhite">Set Environment</Text.CtaButton>
      </Button.Primary>
      <Button.Primary id="verify_env" onPress={verify} style={styles.second}>
        <Text.CtaButton fontColor="$colors-baseWhite">Verify Environment</Text.CtaButton>
      </Button.Primary>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  box: { borderTopWidth: '@borderWidth', borderBottomWidth: '@borderWidth', borderColor: '$colors-baseTint' },
  second: { marginTop: '@medium' },
});
