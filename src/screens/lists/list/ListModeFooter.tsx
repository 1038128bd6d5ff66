import type { LayoutChangeEvent } from 'react-native';
import { Button, Footer, Icon, Text, View } from '@/components';

interface Props {
  isMap: boolean;
  onToggle(): void;
  onLayout(event: LayoutChangeEvent): void;
}

/** Switches between the rows and the map. */
export const ListModeFooter = ({ isMap, onToggle, onLayout }: Props) => (
  <Footer aboveTab onLayout={onLayout}>
    <Button.Outline fullWidth eventID="list_view_toggle" onPress={onToggle}>
      <View.Row alignItems="center" justifyContent="center" gap="base">
        <Icon icon={isMap ? 'list' : 'map'} tintColor="$colors-interactionPrimary" />
        <Text.CtaButton fontColor="$colors-interactionPrimary">
          {isMap ? 'List View' : 'Map View'}
        </Text.CtaButton>
      </View.Row>
    </Button.Outline>
  </Footer>
);
