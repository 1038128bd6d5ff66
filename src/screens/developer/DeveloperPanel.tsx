/*
 * Stacks buttons that flip store flags, open test flows or lead to other developer screens,
 * between the API endpoint form and the ads tools. The handlers use what the hooks return at
 * render, but the toggles fetch their flag from the store when pressed and dispatch its opposite.
 * The field report buttons are built from the list of test places and share one opener.
 */
import { useOfflineNotice, View } from '@/components';
import { useAppStoreReview } from '@/navigation/appReview/useAppStoreReview';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { showAlert } from '@/platform/alert';
import { storeReview } from '@/platform/storeReview';
import { selectAppearOffline } from '@/store/devOverrides/devOverridesSelectors';
import { setDevOverrides } from '@/store/devOverrides/devOverridesSlice';
import { useAppDispatch, useAppStore } from '@/store/react';
import { selectHideMapButtons } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { useOpenFieldReport } from '../field-report/useOpenFieldReport';
import { GoogleAdsDevActions } from './ads/GoogleAdsDevActions';
import { DeveloperButton } from './DeveloperButton';
import { testPlaces } from './developerSettings';
import { ApiEndpointOverride } from './environment/ApiEndpointOverride';

export function DeveloperPanel() {
  const dispatch = useAppDispatch();
  // Reading through getState at press time keeps the toggles right without subscribing to the
  // flags: starting from false, two presses store true and then false, where a value captured at
  // render could be out of date.
  const { getState } = useAppStore();
  const navigation = useSafeNavigation();
  const { showSurvey } = useAppStoreReview();
  const { showOfflineNotice } = useOfflineNotice();
  // Each place's button passes its own id, such as '60531' for Test Place 1. The same id is the
  // React key, so the ids in testPlaces must be unique.
  const openFieldReport = useOpenFieldReport();

  // A rejected request ends in an alert with the error's message. Without the catch the rejection
  // would go unhandled, since the button does nothing with the promise it gets back.
  const requestReview = () =>
    storeReview.request().catch((error: Error) => showAlert('Store Review', error.message));

  return (
    <View.Column gap="base" marginHorizontal="mediumLarge">
      <ApiEndpointOverride />
      <DeveloperButton
        label="Toggle Hide Map Buttons"
        eventID="toggle_hide_map_buttons"
        onPress={() => dispatch(updateUI({ hideMapButtons: !selectHideMapButtons(getState()) }))}
      />
      <DeveloperButton
        label="Toggle Offline Mode"
        eventID="field_report_test"
        onPress={() => dispatch(setDevOverrides({ appearOffline: !selectAppearOffline(getState()) }))}
      />
      {testPlaces.map(({ id, label }) => (
        <DeveloperButton
          key={id}
          label={label}
          eventID="field_report_test"
          onPress={() => openFieldReport(id)}
        />
      ))}
      <DeveloperButton label="DEV Test NPS Survey" eventID="nps_test" onPress={showSurvey} />
      <DeveloperButton label="Show Offline Notice" eventID="nps_test" onPress={() => showOfflineNotice()} />
      <DeveloperButton
        label="Sentry Test Errors"
        eventID="dev_show_sentry_testing"
        onPress={() => navigation.navigate('SentryDevActions')}
      />
      <DeveloperButton
        label="Show Marketing Pages"
        eventID="show_marketing_page_testing_screen"
        onPress={() => navigation.navigate('MarketingPageTesting')}
      />
      <DeveloperButton label="Request Store Review" eventID="in_app_store_review" onPress={requestReview} />
      <DeveloperButton
        label="Component Gallery"
        eventID="dev_component_gallery"
        onPress={() => navigation.navigate('ComponentGallery')}
      />
      <DeveloperButton
        label="Outside Services Log"
        eventID="dev_platform_log"
        onPress={() => navigation.navigate('PlatformLog')}
      />
      <GoogleAdsDevActions />
    </View.Column>
  );
}
