/*
 * Leads through setting or removing a test device ID for ads, and holds the handlers for the other
 * ad tools. One alert leads to a second with the choices; setting an ID then asks for it in a
 * prompt, or skips the prompt on an emulator. Both ways meet in applyTestDevice, which leaves
 * failures to its callers, and they show them in an alert.
 */
import { Keyboard } from 'react-native';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { GoogleAdService } from '@/services/ads/GoogleAdService';
import { DeviceService } from '@/services/DeviceService';
import type { AppDispatch } from '@/store/types';
import { updateUI } from '@/store/ui/uiSlice';
import { missingAdsPage } from '../developerSettings';
import { DeviceIdInput } from './DeviceIdInput';

/**
 * A caught value can be of any type: new Error('x') gives 'x', and a thrown 42 gives '42'.
 */
const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/**
 * The override is switched off only after the service has taken the ID, so a rejection leaves the
 * flag as it was. Callers must handle that rejection.
 */
async function applyTestDevice(id: string, dispatch: AppDispatch) {
  await GoogleAdService.applyTestAdConfiguration(id);
  dispatch(updateUI({ productionAdsOverride: false }));
}

/**
 * Reports its own outcome, so callers need not wait for it or catch anything. The success text
 * reads the ID back from the service instead of repeating the one passed in.
 */
async function handleSetTestDeviceId(id: string, dispatch: AppDispatch) {
  try {
    await applyTestDevice(id, dispatch);
    showAlert(
      'Success',
      `Test device ID set to: ${GoogleAdService.getTestDeviceId()}\n\nTest mode is now enabled.`,
    );
  } catch (error) {
    showAlert('Error', messageOf(error));
  }
}

async function removeTestAdId() {
  try {
    await GoogleAdService.removeTestAdId();
    showAlert('Success', "Reset to device's actual ID for test ads");
  } catch (error) {
    showAlert('Error', `Failed to remove test device ID: ${messageOf(error)}`);
  }
}

function showDeviceIdPrompt(dispatch: AppDispatch) {
  // Shared by the input's callback and the Set button, which both close over it. Typing 'AB' sets
  // it to 'A' and then 'AB'; if nothing is typed it stays empty and Set applies nothing.
  let typed = '';
  dispatch(
    showPrompt({
      title: 'Enter Test Device ID',
      description: 'Enter the device ID from the Google logs:',
      customJsx: (
        <DeviceIdInput
          onSubmit={(id) => {
            typed = id;
          }}
        />
      ),
      leftButtonConfig: { label: 'Cancel', action: Keyboard.dismiss },
      rightButtonConfig: {
        label: 'Set',
        primaryButton: true,
        action: () => {
          Keyboard.dismiss();
          if (typed) handleSetTestDeviceId(typed, dispatch);
        },
      },
      overlayPressDismisses: true,
    }),
  );
}

function setTestId(dispatch: AppDispatch) {
  if (!DeviceService.isEmulator()) return showDeviceIdPrompt(dispatch);
  // An emulator needs no typed ID, so a fixed one is applied. Success is silent here, and a
  // failure shows an alert.
  applyTestDevice('EMULATOR', dispatch).catch((error) => showAlert('Error', messageOf(error)));
}

/**
 * The second alert is wrapped in a function so that it opens when Options is pressed, not together
 * with the first.
 */
export function showTestDeviceOptions(dispatch: AppDispatch) {
  const showOptions = () =>
    showAlert('Test Device Options', 'Choose an option:', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Set Test ID', onPress: () => setTestId(dispatch) },
      { text: 'Remove Test Ad Id', style: 'destructive', onPress: removeTestAdId },
    ]);
  showAlert('Set Test Device ID', 'See Documentation for steps required to retrieve test device ID', [
    { text: 'Cancel', style: 'cancel' },
    {
      text: 'Documentation',
      onPress: () => {
        browser.openURL(missingAdsPage).catch((error) => showAlert('Error', messageOf(error)));
      },
    },
    { text: 'Options', onPress: showOptions },
  ]);
}

export function handleToggleProductionAds() {
  try {
    GoogleAdService.toggleShowProductionAds();
  } catch (error) {
    showAlert(messageOf(error));
  }
}

export async function openAdInspector() {
  try {
    // The await has to be inside the try; without it a rejected promise would slip past the catch
    // and no alert would appear.
    await GoogleAdService.openAdInspector();
  } catch (error) {
    showAlert('Error', `Failed to open ad inspector: ${messageOf(error)}`);
  }
}
