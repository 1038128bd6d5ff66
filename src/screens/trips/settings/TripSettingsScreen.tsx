import { BottomSheetProvider, useComponentDimensions } from '@/components';
import { FormBottomAction } from '@/components/form';
import { SettingsPage } from './SettingsPage';
import { TripSettings } from './TripSettings';

export function TripSettingsScreen() {
  const [bar, onBarLayout] = useComponentDimensions();
  return (
    <BottomSheetProvider>
      <SettingsPage paddingBottom={bar.height}>
        <TripSettings />
      </SettingsPage>
      <FormBottomAction text="Update My Trip" screenID="trip_settings" onLayout={onBarLayout} />
    </BottomSheetProvider>
  );
}
