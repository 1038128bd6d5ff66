import { Text } from '@/components/text';
import { standardsParser } from '@/components/theme';
import { View } from '@/components/view';
import { DeviceService } from '@/services/DeviceService';

export function TabBarLabel({ focused, label }: { focused: boolean; label: string }) {
  const isTablet = DeviceService.isTablet();
  const Label = focused ? Text.BodyTinyBold : Text.BodyTiny;
  return (
    <View.Column
      justifyContent="center"
      marginBottom={isTablet || DeviceService.hasBottomNotch() ? 'none' : 'base'}
      style={isTablet && { marginLeft: standardsParser('small', true, 0.7) }}
    >
      <Label fontColor={focused ? '$colors-interactionActive' : '$colors-baseBrown'}>{label}</Label>
    </View.Column>
  );
}
