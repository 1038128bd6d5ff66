import { Text, View } from '@/components';

/** Sets two ways to go on apart. */
export const OrDivider = () => (
  <View.Row alignItems="center" marginVertical="medium">
    <View.Divider flex={1} />
    <Text.BodySmall marginHorizontal="medium">or</Text.BodySmall>
    <View.Divider flex={1} />
  </View.Row>
);
