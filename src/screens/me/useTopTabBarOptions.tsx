import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { useCallback } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, standardsParser, Text, textScaleParser, touchableStandards } from '@/components';
import { isIos } from '@/utils/platform';

const styles = ScaledStyleSheet.create({
  // The borders keep it off the edges of its tab.
  indicator: {
    height: '5@vs',
    backgroundColor: '$colors-interactionActive',
    borderColor: '$colors-baseWhite',
    borderLeftWidth: '@base',
    borderRightWidth: '@base',
  },
});

const tabBarOptions: MaterialTopTabNavigationOptions = {
  swipeEnabled: false,
  lazy: true,
  // While a modal covers it, the pager of an iPhone slides to the wrong page.
  animationEnabled: !isIos,
  tabBarIndicatorStyle: styles.indicator,
  tabBarPressOpacity: touchableStandards.baseTouchableOpacity,
};

/** The widest label is eight times as wide as its letters are high. */
const LABEL_WIDTH = 8;

/** The look of top tabs, and what makes the label of each: they share the width evenly. */
export function useTopTabBarOptions(count: number) {
  const width = Math.floor(useSafeAreaFrame().width / count);
  const fontSize = Math.min(
    textScaleParser(16),
    Math.floor((width - 2 * standardsParser('base')) / LABEL_WIDTH),
  );
  const makeLabel = useCallback(
    (label: string) =>
      ({ focused }: { focused: boolean }) => {
        const Label = focused ? Text.CtaTabActive : Text.CtaTabInActive;
        return (
          <Label textAlign="center" numberOfLines={1} allowFontScaling={false} style={{ width, fontSize }}>
            {label}
          </Label>
        );
      },
    [width, fontSize],
  );
  return [tabBarOptions, makeLabel] as const;
}
