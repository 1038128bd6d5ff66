import { type ColorToken, Icon, type IconKey, Text, View } from '@/components';

interface Props {
  icon: IconKey;
  iconColor: ColorToken;
  title: string;
  /** Where there is more than the section shows. */
  seeAll?: { label: string; eventID?: string; onPress(): void };
}

export const SectionHeading = ({ icon, iconColor, title, seeAll }: Props) => (
  <View.Row alignItems="center" gap="base" paddingHorizontal="mediumLarge">
    <Icon icon={icon} size="mediumLarge" tintColor={iconColor} />
    <Text.SubHeader textAlign="left" flex accessibilityRole="header">
      {title}
    </Text.SubHeader>
    {seeAll && (
      <Icon
        icon="chevronRight"
        size="medium"
        eventID={seeAll.eventID}
        accessibilityLabel={seeAll.label}
        onPress={seeAll.onPress}
      />
    )}
  </View.Row>
);
