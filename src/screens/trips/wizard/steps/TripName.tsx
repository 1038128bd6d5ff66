import { Image, ScaledStyleSheet, View } from '@/components';
import { FormInput } from '@/components/form';
import { StepTitle } from '../StepTitle';

export const TripName = () => (
  <>
    <View.Column alignItems="center" style={styles.picture}>
      <Image uri="trip_planner" width={270} height={210} scaleVertically resizeMode="contain" />
    </View.Column>
    <StepTitle isFirst>We're ready to build your trip! All it needs is a name.</StepTitle>
    <FormInput id="trip.name" label="Trip Name" placeholder="Trip Name" />
  </>
);

const styles = ScaledStyleSheet.create({ picture: { marginTop: '-20@vs' } });
