import { ScrollView } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { DeveloperPanel } from './DeveloperPanel';

export function DeveloperToolsScreen() {
  const [onScroll] = useAnimatedHeader({ title: 'Developer Tools', leftBack: true });
  return (
    <ScrollView isAnimated topInset="header" bottomInset="bottom" onScroll={onScroll}>
      <DeveloperPanel />
    </ScrollView>
  );
}
