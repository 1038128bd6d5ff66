import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ViewStyle } from 'react-native';
import { colorParser } from '@/components/theme';

export const HIDE_SHADOWED_LINE: ViewStyle = {
  elevation: 0,
  shadowOpacity: 0,
  borderBottomWidth: 0,
  borderTopWidth: 0,
};

/** The header of the e-mail sign-in forms until the form has set its own. */
export const AUTH_OPTIONS: NativeStackNavigationOptions = {
  title: '',
  headerShown: true,
  headerBackTitle: 'Cancel',
  headerTintColor: 'black',
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colorParser('$colors-baseNeutral'), ...HIDE_SHADOWED_LINE } as object,
};
