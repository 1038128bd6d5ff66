import { useContext, useEffect, useMemo, useRef } from 'react';
import { ScaledStyleSheet, Text, View } from '@/components';
import { MapContextProvider } from '@/map/contexts/MapContext';
import { getPoint } from '@/map/geo/positions';
import { toListedPlace } from '@/map/search/listedPlace';
import { useCampgroundMap } from '@/map/search/useCampgroundMap';
import { CampgroundShapeSource, Map } from '@/map/view';
import { leavePrompt } from '@/navigation/prompt/answerPrompt';
import { type PromptConfig, showPrompt } from '@/navigation/prompt/promptSlice';
import { useCampgroundForId } from '@/screens/campground/details/useCampground';
import { getPin } from '@/screens/campground/location/getPin';
import { makeSelectOperatorForCampground } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { FieldReportContext } from '../FieldReportContext';
import { useFieldReport } from '../useFieldReport';
import { StepButtons } from './StepButtons';
import { StepBody, StepHeading } from './StepTexts';

const ZOOM = 15;

export function FieldReportConfirmation() {
  const { campgroundId } = useFieldReport();
  const campground = useAppSelector(useCampgroundForId(campgroundId));
  const selectOperator = useMemo(() => makeSelectOperatorForCampground(campgroundId), [campgroundId]);
  const operator = useAppSelector(selectOperator);
  const { defaultSettings } = useCampgroundMap(getPoint(campground), ZOOM);
  const pin = useMemo(() => campground && toListedPlace(getPin(campground)), [campground]);
  return (
    <>
      <StepHeading>Is this the spot?</StepHeading>
      <StepBody>Let’s make sure we’re talking about the same location.</StepBody>
      <View style={styles.map}>
        {defaultSettings && (
          <MapContextProvider>
            <Map
              id="field-report-confirmation"
              defaultSettings={defaultSettings}
              scrollEnabled={false}
              zoomEnabled={false}
              pitchEnabled={false}
              rotateEnabled={false}
            >
              <CampgroundShapeSource campgrounds={pin} />
            </Map>
          </MapContextProvider>
        )}
      </View>
      <Text.Title allowFontScaling={false}>{campground?.name}</Text.Title>
      <StepBody>{operator?.name ?? campground?.regionName}</StepBody>
    </>
  );
}

export function FieldReportConfirmationFooter() {
  const dispatch = useAppDispatch();
  const { next, exit } = useFieldReport();
  const { openAddLocation } = useContext(FieldReportContext);
  const offer = useRef<PromptConfig>(null);
  // A browser's way back leaves the step, but not the dialog above it.
  useEffect(() => () => void (offer.current && dispatch(leavePrompt(offer.current))), [dispatch]);

  const offerToAdd = () => {
    offer.current = {
      title: 'Tell Us More',
      description: 'Help us and other campers by adding this spot to The Quarvel.',
      leftButtonConfig: { label: 'Cancel' },
      rightButtonConfig: { label: 'Add', action: () => exit(openAddLocation) },
    };
    dispatch(showPrompt(offer.current));
  };
  return (
    <StepButtons
      primary={{
        label: 'I am at this campground',
        eventID: 'field_report_at_this_campground',
        onPress: next,
      }}
      plain={{
        label: 'I am not at this campground',
        eventID: 'field_report_not_at_this_campground',
        onPress: offerToAdd,
      }}
    />
  );
}

const styles = ScaledStyleSheet.create({
  map: {
    height: '268@vs',
    marginVertical: '@medium',
    borderRadius: '@borderRadiusMedium',
    overflow: 'hidden',
    backgroundColor: '$colors-baseNeutral',
  },
});
