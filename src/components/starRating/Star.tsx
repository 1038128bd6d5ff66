import { memo, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { isWeb } from '@/utils/platform';
import { Image } from '../image';
import { type ColorToken, colorParser, ScaledStyleSheet, type SpacingName, standardsParser } from '../theme';
import { EventedTouchableOpacity } from '../touchable';
import { View } from '../view';

export interface StarProps {
  position: number;
  /** Without it the star can't be tapped. */
  starSelectedInPosition?(position: number): void;
  fill?: boolean;
  fillHalf?: boolean;
  size: SpacingName;
  color: ColorToken;
  testID?: string;
}

function StarDrawing({
  fill,
  fillHalf,
  size,
  color,
}: Pick<StarProps, 'fill' | 'fillHalf' | 'size' | 'color'>) {
  const starSize = standardsParser(size, true);
  const edge = Math.round(starSize * 0.625);
  return (
    <>
      <View
        style={[
          styles.fill,
          {
            height: starSize,
            width: fillHalf ? starSize / 2 : starSize,
            backgroundColor: colorParser(fill || fillHalf ? color : '$colors-baseTint'),
          },
        ]}
      />
      {/* The picture itself is white: a browser makes a filter for each one that it tints. */}
      <Image
        uri="rating_star"
        width={edge}
        height={edge}
        disableDimensionScaling
        alignSelf="center"
        style={{ margin: Math.round(starSize * 0.375) / 2 }}
      />
    </>
  );
}

function SelectableStar({ position, starSelectedInPosition, testID, ...drawing }: StarProps) {
  const [scale] = useState(() => new Animated.Value(1));
  const edge = standardsParser(drawing.size, true);
  const select = () => {
    scale.setValue(1.2);
    Animated.spring(scale, { toValue: 1, friction: 2, tension: 1, useNativeDriver: !isWeb }).start();
    starSelectedInPosition?.(position);
  };
  return (
    <Animated.View style={[styles.tile, { transform: [{ scale }] }]}>
      <EventedTouchableOpacity
        activeOpacity={1}
        testID={testID}
        eventID="rating_star"
        eventData={{ value: String(position) }}
        accessibilityLabel={position === 1 ? '1 star' : `${position} stars`}
        accessibilityState={{ selected: Boolean(drawing.fill) }}
        onPress={select}
        style={{ width: edge, height: edge, justifyContent: 'center' }}
      >
        <StarDrawing {...drawing} />
      </EventedTouchableOpacity>
    </Animated.View>
  );
}

/** One tile of a rating: its fill shows through around a white star. */
export const Star = memo(function Star(props: StarProps) {
  if (props.starSelectedInPosition) return <SelectableStar {...props} />;
  const edge = standardsParser(props.size, true);
  return (
    <View
      testID={props.testID}
      style={[styles.tile, { width: edge, height: edge, justifyContent: 'center' }]}
    >
      <StarDrawing {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  ...ScaledStyleSheet.create({
    tile: {
      marginRight: '2@ms',
      borderRadius: '@borderRadiusSmall',
      overflow: 'hidden',
      backgroundColor: '$colors-baseTint',
    },
  }),
  fill: { position: 'absolute', top: 0, left: 0 },
});
