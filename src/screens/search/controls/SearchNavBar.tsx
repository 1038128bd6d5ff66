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
        <FreeCampingButton />
        <DriveTimeButton />
        <SearchAreaButton marginTop="xxLarge" />
      </View>
      {showBottom && <SearchBottomNav hideBottomNav={!showBottomElevation} />}
    </>
  );
}

const styles = ScaledStyleSheet.create({ top: { position: 'absolute', top: 0, left: 0, right: 0 } });
