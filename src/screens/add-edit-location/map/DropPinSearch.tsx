/*
 * Lays an address field and a recentre button over the map and passes what the user does to the
 * caller, keeping no state of its own. In `DropPinScreen` both `address` and `isUserPosition` come
 * from one landmark, so they can't contradict each other. The wrapper's 'box-none' lets touches
 * between the two controls reach the map beneath.
 */
import { ScaledStyleSheet, View } from '@/components';
import { Select } from '@/components/form/fields/Select';
import type { AutocompleteResult } from '@/map/search/types';
import { NAV_SHADOW } from '@/navigation/constants';
import { RecenterSquare } from './RecenterSquare';

interface Props {
  address?: AutocompleteResult;
  /**
   * Changes only the placeholder, to 'Current Location'; the field's value stays empty then.
   */
  isUserPosition: boolean;
  onPick(pick: AutocompleteResult): void;
  onRecenter(): void;
}

/** The two ways to send the pin somewhere, over the upper end of the map. */
export const DropPinSearch = ({ address, isUserPosition, onPick, onRecenter }: Props) => (
  <View pointerEvents="box-none" style={styles.column}>
    <Select.Autocomplete
      id="address"
      endpoint="addresses"
      includeAddresses
      headerTitle=""
      icon="search"
      nativeNavigation
      outlined={false}
      containerStyle={styles.search}
      placeholder={isUserPosition ? 'Current Location' : 'Search by Address'}
      value={address}
      onSelect={onPick}
    />
    <RecenterSquare onPress={onRecenter} style={styles.recenter} />
  </View>
);

const styles = ScaledStyleSheet.create({
  column: { position: 'absolute', top: '@medium', left: '@mediumLarge', right: '@mediumLarge' },
  search: { borderRadius: '@borderRadiusMedium', ...NAV_SHADOW },
  recenter: { alignSelf: 'flex-end', marginTop: '@mediumSmall' },
});
