/*
 * Puts the device identifiers above the developer panel in one animated scroll view. The header
 * hook returns the scroll handler, which must be passed to the scroll view for the header to
 * follow the scrolling.
 */
import { ScrollView, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { DeviceIdentifiers } from '../help/DeviceIdentifiers';
import { DeveloperPanel } from './DeveloperPanel';

export function DeveloperToolsScreen() {
  const [onScroll] = useAnimatedHeader({ title: 'Developer Tools', leftBack: true });
  return (
    <ScrollView isAnimated topInset="header" bottomInset="bottom" onScroll={onScroll}>
      <View.Column marginVertical="mediumLarge">
        <DeviceIdentifiers />
      </View.Column>
      <DeveloperPanel />
    </ScrollView>
  );
}
