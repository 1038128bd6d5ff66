import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { FeedbackScreen } from './FeedbackScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

export const FeedbackStack = () => (
  <Stack.Navigator {...stackProps}>
    <Stack.Screen name="Feedback" component={FeedbackScreen} />
  </Stack.Navigator>
);
