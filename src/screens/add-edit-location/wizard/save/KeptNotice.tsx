import { Text, View } from '@/components';
import type { LocationRecord } from '../../LocationRecord';
import { useLocationModel } from './useLocationModel';

/** Says that a place that was saved without a connection is not lost. */
export function KeptNotice({ place }: { place: Pick<LocationRecord, 'type' | 'id'> }) {
  const model = useLocationModel({ locationId: place.id, locationType: place.type });
  return (
    <View.Column
      backgroundColor="$colors-baseNeutral"
      marginBottom="medium"
      padding="mediumSmall"
      borderRadius="borderRadiusSmall"
      aria-live="polite"
    >
      <Text.BodySmall textAlign="center">
        {model?.pendingSave
          ? 'What you entered is kept on your phone and will be sent when you are back online.'
          : 'What you entered has been sent.'}
      </Text.BodySmall>
    </View.Column>
  );
}
