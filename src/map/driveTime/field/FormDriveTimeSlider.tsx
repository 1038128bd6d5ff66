import { useEffect, useState } from 'react';
import { useForm } from '@/components/form/useForm';
import { View } from '@/components/view';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { driveTimeChangeStartPointClick } from '@/services/analytics/eventNames';
import { selectIsOnline } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { CURRENT_LOCATION } from '../../search/searchAround';
import { updateDriveTimeLocation } from '../driveTimeCommands';
import { ANY_DRIVE_TIME, extractDriveTimeDuration, getDriveTimeFilter } from '../driveTimeValue';
import { useDriveTimeState } from '../useDriveTimeState';
import { useSetDriveTimeLocation } from '../useSetDriveTimeLocation';
import { DriveTimeCopy } from './DriveTimeCopy';
import { DriveTimeSlider } from './DriveTimeSlider';
import { useBuildDriveTimeEventEventParams } from './useBuildDriveTimeEventEventParams';

export interface DriveTimeOption {
  label?: string;
  value: string;
}

export interface FormDriveTimeSliderProps {
  id: string;
  /** Names the slider for screen readers. */
  label?: string;
  options: DriveTimeOption[];
  /** The option value to start at. */
  initialValue?: unknown;
}

/** A search without a start point begins at the device, and one that begins there follows it. */
function useFollowDevice(
  originName: string | undefined,
  { hasDriveTimeLocation, hasCurrentLocation, coords }: ReturnType<typeof useSetDriveTimeLocation>,
) {
  const dispatch = useAppDispatch();
  const { longitude, latitude } = coords ?? {};
  useEffect(() => {
    if (!hasCurrentLocation || longitude === undefined || latitude === undefined) return;
    if (hasDriveTimeLocation && originName !== CURRENT_LOCATION) return;
    const origin = { longitude, latitude };
    dispatch(updateDriveTimeLocation({ origin, originName: CURRENT_LOCATION, originType: 'nearMe' }));
  }, [dispatch, hasCurrentLocation, hasDriveTimeLocation, originName, longitude, latitude]);
}

/** How far the places of a search may lie from its start point. */
export function FormDriveTimeSlider({ id, label, options, initialValue }: FormDriveTimeSliderProps) {
  const { value, setValue } = useForm<string>(id);
  const isOnline = useAppSelector(selectIsOnline);
  const start = useDriveTimeState();
  const choice = useSetDriveTimeLocation();
  const { setDriveTimeLocation, hasDriveTimeLocation } = choice;
  const { buildDriveTimeEventParams } = useBuildDriveTimeEventEventParams();
  const findOption = (wanted: unknown) => options.findIndex((option) => option.value === wanted);
  const [position, setPosition] = useState(() => findOption(initialValue));
  useFollowDevice(start.originName, choice);

  const duration = extractDriveTimeDuration(value);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a slide sets the value and its place together
  useEffect(() => {
    setPosition(isOnline === false ? options.length - 1 : findOption(duration));
    // Before the first report of the network nobody knows, and a stored choice must outlast that.
    if (typeof isOnline !== 'boolean') return;
    const filter = isOnline ? getDriveTimeFilter(start, duration) : ANY_DRIVE_TIME;
    if (filter !== value) setValue(filter);
  }, [duration, options, start.origin?.longitude, start.origin?.latitude, isOnline]);

  const changeStartPoint = () => {
    const params = buildDriveTimeEventParams({
      pageName: 'Drive Time Drawer',
      buttonName: 'Start Point Location',
      clickLabel: true,
    });
    AnalyticsService.event(driveTimeChangeStartPointClick, params);
    return setDriveTimeLocation();
  };

  return (
    <View.Column marginBottom="medium">
      <DriveTimeCopy
        originName={start.originName}
        hasDriveTimeLocation={hasDriveTimeLocation}
        onLocationPress={changeStartPoint}
        marginBottom="mediumLarge"
      />
      <DriveTimeSlider
        value={Math.max(position, 0)}
        accessibilityLabel={label}
        max={options.length - 1}
        lowerLimit={1}
        disabled={!hasDriveTimeLocation || !isOnline}
        label={hasDriveTimeLocation ? options[position]?.label : undefined}
        onValueChange={([index]) => setPosition(index)}
        onSlidingComplete={([index]) => {
          setPosition(index);
          setValue(getDriveTimeFilter(start, options[index].value));
        }}
      />
    </View.Column>
  );
}
