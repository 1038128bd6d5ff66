import { useEffect, useRef } from 'react';
import { ScaledStyleSheet, View } from '@/components';
import { FormInput } from '@/components/form';
import { useForm } from '@/components/form/useForm';
import { TRIP_DISTANCE_ID, TRIP_DISTANCE_TYPE_ID, TRIP_HOURS_ID } from '../constants';
import { StepTitle } from '../wizard/StepTitle';
import { TripControlCard } from '../wizard/TripControlCard';

/** A trip has one limit: the other one goes as soon as this one is set. */
function useOneLimit() {
  const { value: isByMiles, setValue: setIsByMiles } = useForm<boolean>(TRIP_DISTANCE_TYPE_ID);
  const { value: hours, setValue: setHours } = useForm(TRIP_HOURS_ID);
  const { value: miles, setValue: setMiles } = useForm(TRIP_DISTANCE_ID);
  const isOpening = useRef(true);
  useEffect(() => {
    const startsByMiles = isOpening.current && Number(miles) > 0;
    isOpening.current = false;
    if (startsByMiles) setIsByMiles(true);
    if (!hours || !miles) return;
    if (isByMiles || startsByMiles) setHours(null);
    else setMiles(null);
  }, [isByMiles, hours, miles, setIsByMiles, setHours, setMiles]);
  return isByMiles === true;
}

interface LimitProps {
  id: string;
  title: string;
  isByMiles: boolean;
  isEditable: boolean;
}

const Limit = ({ id, title, isByMiles, isEditable }: LimitProps) => (
  <View.Row alignItems="center" gap="medium">
    <View.Column flex>
      <TripControlCard id={TRIP_DISTANCE_TYPE_ID} title={title} value={isByMiles} showBorder={false} />
    </View.Column>
    <View.Column style={[styles.field, !isEditable && styles.inactive]}>
      <FormInput id={id} accessibilityLabel={title} keyboardType="numeric" editable={isEditable} />
    </View.Column>
  </View.Row>
);

/** How far to drive between stops, in hours or in miles. */
export function TripDistanceSettings() {
  const isByMiles = useOneLimit();
  return (
    <>
      <StepTitle>How far do you want to drive between stops?</StepTitle>
      <Limit id={TRIP_HOURS_ID} title="Hours" isByMiles={false} isEditable={!isByMiles} />
      <Limit id={TRIP_DISTANCE_ID} title="Distance" isByMiles isEditable={isByMiles} />
    </>
  );
}

const styles = ScaledStyleSheet.create({ field: { width: '96@s' }, inactive: { opacity: 0.5 } });
