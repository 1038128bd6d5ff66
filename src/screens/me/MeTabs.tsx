import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ParamListBase, TabNavigationState } from '@react-navigation/native';
import type { ViewStyle } from 'react-native';
import { View } from '@/components';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { isWeb } from '@/utils/platform';
import { User } from '../profile/page/User';
import { ProfileAccount } from './account/ProfileAccount';
import { OrvoTools } from './hub/OrvoTools';
import { TopTabBar } from './TopTabBar';
import { useTopTabBarOptions } from './useTopTabBarOptions';

const Tabs = createMaterialTopTabNavigator<ParamListBase>();

const noUser = {};

const MeUser = () => <User user={useAppSelector(selectCurrentUser) ?? noUser} />;

const tabs = [
  { name: 'OrvoBenefits', label: 'ORVO Benefits', testID: 'profileOrvoToolsTab', component: OrvoTools },
  { name: 'Me', label: 'Profile', testID: 'profileProfileTab', component: MeUser },
  { name: 'Account', label: 'Account', testID: 'profileAccountTab', component: ProfileAccount },
];

/** Beside the open tab a browser's keyboard would still reach the others, and the page would move sideways to them. */
const isOpenTab = ({ routes, index }: TabNavigationState<ParamListBase>, name: string) =>
  routes[index].name === name;
const hidden = isWeb && ({ visibility: 'hidden' } as unknown as ViewStyle);

export function MeTabs() {
  const [screenOptions, makeLabel] = useTopTabBarOptions(tabs.length);
  return (
    <View.Column flex backgroundColor="$colors-baseWhite">
      <Tabs.Navigator tabBar={TopTabBar} screenOptions={screenOptions}>
        {tabs.map(({ name, label, testID, component }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            options={({ navigation }) => ({
              title: label,
              tabBarLabel: makeLabel(label),
              tabBarButtonTestID: testID,
              sceneStyle: !isOpenTab(navigation.getState(), name) && hidden,
            })}
          />
        ))}
      </Tabs.Navigator>
      <YourOfflineIndicator />
    </View.Column>
  );
}
