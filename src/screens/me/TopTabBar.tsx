import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';
import { Animated, Pressable } from 'react-native';
import { ScaledStyleSheet, useComponentDimensions, View } from '@/components';

/** Top tabs that share the width evenly. The library's own bar is a scrolling list, which browsers would load first. */
export function TopTabBar({ state, descriptors, navigation, position }: MaterialTopTabBarProps) {
  const [{ width }, onLayout] = useComponentDimensions();
  const tabWidth = width / state.routes.length;

  const press = (route: (typeof state.routes)[number], isFocused: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (isFocused || event.defaultPrevented) return;
    navigation.dispatch({ ...CommonActions.navigate(route.name, route.params), target: state.key });
  };

  return (
    <View.Row onLayout={onLayout} role="tablist" style={styles.bar}>
      {state.routes.map((route, index) => {
        const { options } = descriptors[route.key];
        const focused = index === state.index;
        return (
          <Pressable
            key={route.key}
            role="tab"
            aria-selected={focused}
            aria-label={options.title}
            testID={options.tabBarButtonTestID}
            onPress={() => press(route, focused)}
            style={({ pressed }) => [styles.tab, pressed && { opacity: options.tabBarPressOpacity }]}
          >
            {typeof options.tabBarLabel === 'function' &&
              options.tabBarLabel({ focused, color: '', children: options.title ?? route.name })}
          </Pressable>
        );
      })}
      <Animated.View
        style={[
          styles.indicator,
          descriptors[state.routes[state.index].key].options.tabBarIndicatorStyle,
          { width: tabWidth, transform: [{ translateX: Animated.multiply(position, tabWidth) }] },
        ]}
      />
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: '$colors-baseWhite' },
  tab: { flex: 1, alignItems: 'center', paddingVertical: '@medium' },
  indicator: { position: 'absolute', left: 0, bottom: 0 },
});
