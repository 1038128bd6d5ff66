import { Button } from '@/components/button';
import type { IconKey } from '@/components/icon';
import { Icon } from '@/components/icon';
import { Text } from '@/components/text';
import { View } from '@/components/view';

interface Props {
  title: string;
  icon: IconKey;
  route: string;
  onClick(route: string): void;
}

export function AddBottomSheetNavListItem({ title, icon, route, onClick }: Props) {
  return (
    <Button.Primary
      testID="add_bottom_sheet_nav_button"
      eventID="add_bottom_sheet_nav_button"
      onPress={() => onClick(route)}
    >
      <View.Row alignItems="center">
        <Icon icon={icon} tintColor="$colors-baseWhite" />
        <Text.CtaButton fontColor="$colors-baseWhite" marginLeft="mediumSmall">
          {title}
        </Text.CtaButton>
      </View.Row>
    </Button.Primary>
  );
}
