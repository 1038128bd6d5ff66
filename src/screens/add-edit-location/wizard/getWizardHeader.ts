import type { HeaderOptions } from '@/navigation/headers';
import type { LocationMode } from '../locationTypeOptions';

const titles: Record<LocationMode, string> = {
  public: 'Add Public Camping',
  private: 'Add Private Camping',
  rv_park: 'Add RV Park',
  dispersed: 'Add Free Dispersed Camping',
  overnight_parking: 'Add Overnight Parking',
  dump: 'Add Dump Station',
  water: 'Add Water Station',
};

interface Place {
  focusedScreen: string;
  isEditMode: boolean;
  mode?: LocationMode;
}

interface Ways {
  goBack(): void;
  exit(): void;
  /** Asks before what was entered is dropped. */
  askToLeave(): void;
}

/** The header over the steps. */
export function getWizardHeader({ focusedScreen, isEditMode, mode }: Place, ways: Ways): HeaderOptions {
  const { goBack, exit, askToLeave } = ways;
  if (focusedScreen === 'ChooseLocationType')
    return {
      title: 'Add New Location',
      leftBack: true,
      onLeftPress: exit,
      rightClose: true,
      onRightPress: exit,
    };
  const isAsking = focusedScreen === 'UnsavedChanges';
  if (isEditMode)
    return {
      title: 'Edit Location',
      leftBack: focusedScreen === 'SuggestAnEdit' || focusedScreen === 'Edit',
      onLeftPress: goBack,
      rightClose: !isAsking,
      onRightPress: focusedScreen === 'Edit' ? askToLeave : exit,
    };
  if (!mode) return { rightClose: true, onRightPress: exit };
  return {
    title: titles[mode],
    leftBack: true,
    onLeftPress: goBack,
    rightClose: !isAsking,
    onRightPress: askToLeave,
  };
}
