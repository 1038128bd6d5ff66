import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useLatestCallback, View } from '@/components';
import { isClientId } from '@/utils/clientIds';
import type { LocationRecord } from '../../LocationRecord';
import type { SavedPlace } from './getSubmitUrl';
import { SaveOutcome } from './SaveOutcome';

interface Props {
  place: SavedPlace & Pick<LocationRecord, 'savedAs'>;
  /** From `useFormSubmit`. */
  keptSaves: number;
  /** The outcome stands directly in its content. */
  scrollViewRef: RefObject<ScrollView | null>;
}

/** The outcome of a save at the end of a long form, which scrolls to it. */
export function ScrolledSaveOutcome({ place, keptSaves, scrollViewRef }: Props) {
  const top = useRef(0);
  const scrollHere = useLatestCallback(() => scrollViewRef.current?.scrollTo({ y: top.current }));
  useEffect(() => {
    if (keptSaves > 0) scrollHere();
  }, [keptSaves, scrollHere]);
  return (
    <View.Column
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <SaveOutcome
        place={place}
        isKept={keptSaves > 0 || (isClientId(place.id) && !place.savedAs)}
        getErrors={scrollHere}
      />
    </View.Column>
  );
}
