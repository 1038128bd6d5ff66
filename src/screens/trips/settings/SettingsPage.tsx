import type { ReactNode } from 'react';
import { Icon, ScrollView, Text, useInsetsPadding, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

interface Props {
  /** Of what lies over the lower end. */
  paddingBottom?: number;
  children: ReactNode;
}

export function SettingsPage({ paddingBottom, children }: Props) {
  const navigation = useSafeNavigation();
  const { top } = useInsetsPadding();
  return (
    <ScrollView contentContainerStyle={{ paddingTop: top, paddingBottom }}>
      <View.Column paddingHorizontal="mediumLarge">
        <View.Row justifyContent="flex-end" paddingVertical="mediumSmall">
          <Icon
            icon="close"
            size="mediumSmall"
            eventID="trip_settings_close"
            accessibilityLabel="Close"
            onPress={() => navigation.goBack()}
          />
        </View.Row>
        <Text.SubHeader textAlign="left" marginBottom="base" accessibilityRole="header">
          Trip Settings
        </Text.SubHeader>
        {children}
      </View.Column>
    </ScrollView>
  );
}
