import { ScrollView, View } from '@/components';
import { DevActions } from './DevActions';

/** The developer panel as the whole content of a page. */
export const DeveloperPanel = () => (
  <View style={{ flex: 1 }}>
    <ScrollView>
      <DevActions />
    </ScrollView>
  </View>
);
