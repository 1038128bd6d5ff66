import { ScrollView } from '@/components';
import { DevActions } from './DevActions';

/** The developer panel as the whole content of a page. */
export const DeveloperPanel = () => (
  <ScrollView bottomInset="bottom">
    <DevActions />
  </ScrollView>
);
