import { useCallback, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useKeyboardTrap } from '@/components/hooks';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View, type ViewRef } from '@/components/view';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { isAndroid } from '@/utils/platform';
import { leavePrompt } from './answerPrompt';
import { PromptButtons } from './PromptButtons';
import { dismissPrompt, selectPromptConfig } from './promptSlice';

/** The one modal dialog of the app. */
export function Prompt() {
  const dispatch = useAppDispatch();
  const config = useAppSelector(selectPromptConfig);
  const card = useRef<ViewRef>(null);
  const leave = useCallback(() => config && dispatch(leavePrompt(config)), [config, dispatch]);
  useKeyboardTrap(card, config, leave);
  useEffect(() => {
    if (!config || !isAndroid) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      leave();
      return true;
    });
    return () => subscription.remove();
  }, [config, leave]);
  if (!config) return null;

  const { title, titleStyle, description, customJsx, overlayPressDismisses = false } = config;
  return (
    <EventedTouchableOpacity
      id="prompt-overlay"
      activeOpacity={1}
      onPress={overlayPressDismisses ? () => dispatch(dismissPrompt()) : undefined}
      // Screen readers must reach what is inside.
      accessible={false}
      accessibilityRole="none"
      focusable={false}
      style={styles.layer}
    >
      <View.Column
        flex
        alignItems="center"
        justifyContent="center"
        paddingHorizontal="mediumLarge"
        backgroundColor="$colors-overlay"
      >
        <View.Column
          setRef={card}
          tabIndex={-1}
          role="alertdialog"
          aria-modal
          accessibilityLabel={title}
          limitWidthForTablets
          justifyContent="center"
          backgroundColor="$colors-baseWhite"
          style={styles.card}
        >
          {title ? (
            <Text.BodySemiBold
              textAlign="center"
              style={[styles.title, !description && styles.titleAlone, titleStyle]}
            >
              {title}
            </Text.BodySemiBold>
          ) : null}
          {description ? (
            <Text.Body textAlign="center" style={styles.description}>
              {description}
            </Text.Body>
          ) : null}
          {customJsx ? <View.Column style={styles.description}>{customJsx}</View.Column> : null}
          <View.Divider />
          <PromptButtons config={config} />
        </View.Column>
      </View.Column>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: '$colors-interactionActiveOverlay',
  },
  card: { width: '100%', borderRadius: '@borderRadiusLarge', outlineStyle: 'none' },
  title: { marginTop: '24@mvs0.3', marginHorizontal: '24@ms0.3' },
  titleAlone: { marginBottom: '24@mvs0.3' },
  description: { marginTop: '16@mvs0.3', marginBottom: '24@mvs0.3', marginHorizontal: '24@ms0.3' },
});
