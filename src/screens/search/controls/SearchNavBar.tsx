import { ScaledStyleSheet, View } from '@/components';
import { SearchAreaButton } from '@/map/controls';
import { useAppSelector } from '@/store/react';
import { selectHideMapButtons } from '@/store/ui/uiSelectors';
import { DriveTimeButton } from './DriveTimeButton';
import { FreeCampingButton } from './FreeCampingButton';
import { SearchBottomNav } from './SearchBottomNav';

interface Props {
  showBottom: boolean;
  showBottomElevation: boolean;
}

/** The buttons that float over the map. */
export function SearchNavBar({ showBottom, showBottomElevation }: Props) {
  if (useAppSelector(selectHideMapButtons)) return null;
  return (
    <>
      <View testID="searchBar" pointerEvents="box-none" style={styles.top}>
        <View.Row
          pointerEvents="box-none"
          gap="small"
          alignItems="flex-start"
          justifyContent="space-between"
          style={styles.filters}
        >
          <FreeCampingButton />
          <DriveTimeButton />
        </View.Row>
        <SearchAreaButton marginTop="xxLarge" />
      </View>
      {showBottom && <SearchBottomNav hideBottomNav={!showBottomElevation} />}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  filters: { position: 'absolute', top: '16@vs', left: '@mediumLarge', right: '@mediumLarge' },
});
