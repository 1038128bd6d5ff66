import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { colorParser, ScaledStyleSheet, scaleParser, standardsParser } from '@/components/theme';
import { View } from '@/components/view';
import { DeviceService } from '@/services/DeviceService';
import { isAndroid, isIos } from '@/utils/platform';
import { getNavInteractableUnit, NAV_CONTENT_DIMENSION, NAV_SHADOW } from '../constants';
import { Fading } from './Fading';
import { getHeaderText } from './getHeaderText';
import type { getHeaderFades } from './headerFade';
import { NavContainer } from './NavContainer';
import { type HeaderOptions, isFormType } from './types';

interface Props {
  options: HeaderOptions;
  y: SharedValue<number>;
  fades: ReturnType<typeof getHeaderFades>;
  subHeaderHeight: number;
  /** The content has a title of its own, which screen readers read. */
  repeatsTitle: boolean;
  height: number;
  isInSheet: boolean;
  left: ReactNode;
  right: ReactNode;
}

const { NavButtonContainer, NavTextContainer } = NavContainer;

/** A header that lies over its screen's content and turns opaque as the content scrolls under it. */
export function AnimatedHeader({
  options,
  y,
  fades,
  subHeaderHeight,
  repeatsTitle,
  height,
  isInSheet,
  left,
  right,
}: Props) {
  const { width } = useSafeAreaFrame();
  const { title, labelStyle, type, hideShadow } = options;
  const isForm = isFormType(type);
  const lowered = isForm && styles.lowered;
  const buttonRoom = getNavInteractableUnit();
  const titleStart = left ? buttonRoom : standardsParser('medium');
  const titleEnd = right ? buttonRoom : standardsParser('medium');
  const titleWidth = width - titleStart - titleEnd;
  const side = scaleParser(NAV_CONTENT_DIMENSION);
  return (
    <>
      {subHeaderHeight > 0 && (
        <Fading
          y={y}
          opacity={fades.underlay}
          move={fades.underlayMove}
          style={[styles.underlay, { height: subHeaderHeight }]}
        />
      )}
      <NavContainer style={{ height }}>
        <Fading
          y={y}
          opacity={fades.background}
          style={[styles.background, !hideShadow && styles.shadow, type === 'ADD_EDIT' && styles.ruled]}
        />
        {title ? (
          <Fading
            y={y}
            opacity={fades.title}
            style={[styles.title, { left: titleStart, width: titleWidth }, lowered]}
          >
            <NavTextContainer bottom={isForm ? 'mediumLarge' : undefined}>
              {isForm && isIos && !DeviceService.isTablet() && (
                <View style={[styles.handle, { transform: [{ translateX: (titleEnd - titleStart) / 2 }] }]}>
                  <View.Handle />
                </View>
              )}
              <View
                aria-hidden={repeatsTitle}
                style={[styles.text, { width: titleWidth }, isForm && isAndroid && styles.lifted]}
              >
                {/* The room of a missing button holds a short title in the middle, and gives way to a long one. */}
                <View style={[styles.balance, { maxWidth: buttonRoom - titleStart }]} />
                <View style={styles.words}>
                  {getHeaderText({ text: title, labelStyle, bodySemiBold: isForm })}
                </View>
                <View style={[styles.balance, { maxWidth: buttonRoom - titleEnd }]} />
              </View>
            </NavTextContainer>
          </Fading>
        ) : null}
        <View style={[styles.buttons, lowered]}>
          <NavButtonContainer
            bottom={isForm ? 'mediumLarge' : undefined}
            style={isForm && isAndroid && styles.raised}
          >
            {left}
          </NavButtonContainer>
          {right && (
            <NavButtonContainer
              right
              style={[
                styles.right,
                { minWidth: side },
                isForm && isAndroid && styles.raised,
                isInSheet && { top: height / 2 - side },
              ]}
            >
              <Fading y={y} opacity={fades.rightItem}>
                {right}
              </Fading>
            </NavButtonContainer>
          )}
        </View>
      </NavContainer>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  underlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: '$colors-baseWhite',
    pointerEvents: 'none',
  },
  background: {
    ...StyleSheet.absoluteFill,
    // The shadow falls to the right; it shall begin outside the screen.
    left: -8,
    backgroundColor: '$colors-baseWhite',
    pointerEvents: 'none',
  },
  shadow: { ...NAV_SHADOW, shadowColor: colorParser(NAV_SHADOW.shadowColor) },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '$colors-baseTint' },
  title: {
    position: 'absolute',
    top: 0,
    height: '100%',
    alignItems: 'center',
    zIndex: 1,
    pointerEvents: 'none',
  },
  text: { flexDirection: 'row', justifyContent: 'center' },
  balance: { flexGrow: 1, flexBasis: 0 },
  words: { flexShrink: 1 },
  lowered: { top: 15 },
  lifted: { bottom: 10 },
  raised: { marginBottom: 10 },
  handle: { position: 'absolute', top: '4@vs', alignItems: 'center' },
  buttons: {
    width: '100%',
    height: '100%',
    justifyContent: 'flex-end',
    zIndex: 2,
    pointerEvents: 'box-none',
  },
  // A text button may be wider than the square of an icon.
  right: { width: 'auto' },
});
