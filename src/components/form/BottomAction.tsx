/*
 * Lays out a bar pinned to the bottom of its parent, with optional content above a row of buttons.
 * The left, right and wide buttons need both a text and a handler, while the form's button needs
 * just a label, because FormButton takes its submit handler from the surrounding form. Click
 * events are named from screenID and the button's text. The component holds no state: loading and
 * disabled flags come from the caller, and onLayout reports the measured size.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/components/button';
import { useInsetsPadding } from '@/components/hooks';
import { Text } from '@/components/text';
import {
  type ColorToken,
  readableColumn,
  ScaledStyleSheet,
  shadows,
  standardsParser,
} from '@/components/theme';
import { View } from '@/components/view';
import { FormButton } from './FormButton';
import type { LayoutHandler } from './types';

type Action = ButtonProps['onPress'];

export interface BottomActionProps {
  /** Drawn above the actions. */
  children?: ReactNode;
  leftText?: string;
  leftAction?: Action;
  leftDisabled?: boolean;
  rightText?: string;
  rightAction?: Action;
  rightDisabled?: boolean;
  /** Also of the form's button and of the wide one. */
  rightLoading?: boolean;
  /** Adds a button that submits the form around the bar. */
  formLabel?: string;
  /** With `action`: one button as wide as the bar. */
  text?: string;
  action?: Action;
  /** Prefix of the click events. */
  screenID?: string;
  backgroundColor?: ColorToken;
  /**
   * Applied after the bar's own style, so an entry here wins, even over the absolute position.
   */
  viewStyles?: StyleProp<ViewStyle>;
  onLayout?: LayoutHandler;
}

/**
 * With a left button and a right or form button, the two sides are pushed apart. Without a left
 * one the row leans right if there is a right button; a form button alone stays at the start, as
 * does a left button alone.
 */
function getDistribution(hasLeft: boolean, hasRight: boolean, hasForm: boolean) {
  if (hasLeft && (hasRight || hasForm)) return 'space-between';
  return hasRight ? 'flex-end' : 'flex-start';
}

const whiteLabel = (text: string) => <Text.CtaButton fontColor="$colors-baseWhite">{text}</Text.CtaButton>;

/** The bar of actions at the bottom of a screen. */
export function BottomAction({
  children,
  leftText,
  leftAction,
  leftDisabled = false,
  rightText,
  rightAction,
  rightDisabled = false,
  rightLoading,
  formLabel,
  text,
  action,
  screenID,
  backgroundColor = '$colors-baseWhite',
  viewStyles,
  onLayout,
}: BottomActionProps) {
  // The inset becomes padding inside the bar, so the background colour also fills the strip below
  // the buttons.
  const { bottom } = useInsetsPadding();
  // An empty text counts as no button, matching the conditions in the markup below; the two must
  // stay in step or the spacing is worked out for buttons that are not drawn.
  const hasLeft = Boolean(leftText && leftAction);
  const hasRight = Boolean(rightText && rightAction);
  return (
    <View.Column backgroundColor={backgroundColor} onLayout={onLayout} style={[styles.bar, viewStyles]}>
      {children}
      <View
        style={[
          readableColumn,
          styles.content,
          { paddingBottom: bottom, paddingHorizontal: standardsParser('medium') },
        ]}
      >
        <View.Row flex={1} justifyContent={getDistribution(hasLeft, hasRight, Boolean(formLabel))}>
          {leftText && leftAction && (
            <Button.Unstyled
              id="leftAction"
              eventID={`${screenID}_${leftText}`}
              disabled={leftDisabled}
              onPress={leftAction}
            >
              <Text.CtaButton fontColor="$colors-interactionPrimary">{leftText}</Text.CtaButton>
            </Button.Unstyled>
          )}
          {rightText && rightAction && (
            <Button.Primary
              id="rightAction"
              eventID={`${screenID}_${rightText}`}
              loading={rightLoading}
              disabled={rightDisabled}
              onPress={rightAction}
            >
              {whiteLabel(rightText)}
            </Button.Primary>
          )}
          {formLabel && (
            <FormButton label={formLabel} eventID={`${screenID}_${formLabel}`} loading={rightLoading} />
          )}
          {text && action && (
            <View.Column flex={1}>
              <Button.Primary
                id="action"
                eventID={`${screenID}_${text}`}
                loading={rightLoading}
                onPress={action}
              >
                {whiteLabel(text)}
              </Button.Primary>
            </View.Column>
          )}
        </View.Row>
      </View>
    </View.Column>
  );
}

/**
 * Being absolute, the bar takes no room in the layout. Content behind it has to reserve the height
 * itself, as BottomSheetForm does with the size it gets through onLayout.
 */
const styles = ScaledStyleSheet.create({
  bar: { ...shadows.footer, position: 'absolute', bottom: 0, width: '100%' },
  content: { paddingTop: '@mediumSmall' },
});
