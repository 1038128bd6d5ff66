import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLatestCallback, View } from '@/components';
import { BaseAutocomplete } from '@/map/autocomplete';
import type { PickedPlace } from '@/map/autocomplete/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { quarvelAlertsSearchLocationView, userSearchEvent } from '@/services/analytics/eventNames';
import { useCreateQuarvelAlertContext } from '../wizard/CreateQuarvelAlertContext';
import { QuarvelAlertsFooter } from '../wizard/QuarvelAlertsFooter';
import { QuarvelAlertsHeader } from '../wizard/QuarvelAlertsHeader';
import { useFooterSpace } from '../wizard/StepBody';
import type { StepProps } from '../wizard/steps';
import { useQuarvelAlertsWizardHelper } from '../wizard/useQuarvelAlertsWizardHelper';
import { useQuarvelAlertsWizardNavigation } from '../wizard/useQuarvelAlertsWizardNavigation';
import { useStepView } from '../wizard/useStepView';
import { getLocationCoordinates, renderAutoCompleteResultLocation } from './searchLocation';

const fromScreen = 'CreateQuarvelAlert';
const alertMode = { quarvel_alerts_mode: 1 };

/** Asks where the camper would like to stay. */
export function QuarvelAlertsSelectLocation(props: StepProps) {
  const { formValues, updateForm } = useCreateQuarvelAlertContext();
  const { editScanMode, prefilledSearchLocation, prefilledDisplayName } = useQuarvelAlertsWizardHelper();
  const { next } = useQuarvelAlertsWizardNavigation();
  const [isTouched, setIsTouched] = useState(false);
  const [isChanged, setIsChanged] = useState(false);
  const paddingBottom = useFooterSpace();
  useStepView(quarvelAlertsSearchLocationView);

  // Alerts that arrive meanwhile must not put back what the camper has cleared.
  const prefill = useLatestCallback(() => {
    if (!editScanMode || !prefilledSearchLocation) return;
    const { id, type } = prefilledSearchLocation;
    updateForm({
      location: prefilledDisplayName ?? '',
      coordinates: getLocationCoordinates(prefilledSearchLocation),
      searchLocation: { id, type },
    });
  });
  useFocusEffect(useCallback(() => prefill(), [prefill]));

  const beginSearch = () => {
    if (!editScanMode) return updateForm({ location: '' });
    setIsTouched(true);
    setIsChanged(true);
    updateForm({ location: undefined, coordinates: undefined, searchLocation: undefined });
  };
  const pick = (result: PickedPlace) => {
    if (result.type === 'nearMe' || result.type === 'addListing') return;
    const { id, type, name, coordinates } = result as Exclude<PickedPlace, { type: 'nearMe' }>;
    updateForm({
      location: renderAutoCompleteResultLocation(result) ?? '',
      coordinates: coordinates && { latitude: Number(coordinates.lat), longitude: Number(coordinates.lon) },
      searchLocation: { id: String(id), type },
    });
    next(
      isChanged
        ? { editDisabledSteps: ['QuarvelAlertsSelectLocation', 'QuarvelAlertsSelectCampgrounds'] }
        : {},
    );
    AnalyticsService.event(userSearchEvent, { query: name || 'Near Me', fromScreen });
  };

  return (
    <>
      <QuarvelAlertsHeader {...props} headerText="Search for a Location" customSubheaderBottomMargin="none" />
      <View.Column flex style={{ paddingBottom }}>
        <BaseAutocomplete
          standalone
          fromScreen={fromScreen}
          endpoint="unified"
          includeAddresses={false}
          showNearMe={false}
          extraAutocompleteQueryParams={alertMode}
          placeholder={formValues.location || 'Enter city, park, or campground'}
          hideResults={editScanMode && !isTouched}
          onInputFocus={beginSearch}
          onResultSelected={pick}
        />
      </View.Column>
      <QuarvelAlertsFooter isValid={Boolean(formValues.location)} />
    </>
  );
}
