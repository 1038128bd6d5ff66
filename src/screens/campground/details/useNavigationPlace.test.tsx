import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react';
import { useIsNavigationDescendant, useIsTabNavigation } from './useNavigationPlace';

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Details = createNativeStackNavigator();

let answers: boolean[];

function Page() {
  answers = [useIsNavigationDescendant('MainCampgroundDetails'), useIsTabNavigation()];
  return null;
}
const DetailsStack = () => (
  <Details.Navigator>
    <Details.Screen name="Page" component={Page} />
  </Details.Navigator>
);
const TabBar = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="SearchTab" component={DetailsStack} />
  </Tabs.Navigator>
);

test.each([
  ['above the tabs', 'MainCampgroundDetails', DetailsStack, [true, false]],
  ['inside a tab', 'Root', TabBar, [false, true]],
])('a page %s', (_, name, component, expected) => {
  render(
    <NavigationContainer>
      <Root.Navigator>
        <Root.Screen name={name} component={component} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  expect(answers).toEqual(expected);
});
