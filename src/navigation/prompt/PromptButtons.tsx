import { Button } from '@/components/button';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { useAppStore } from '@/store/react';
import { dismissPrompt, type PromptConfig, selectPromptConfig } from './promptSlice';

export function PromptButtons({ config }: { config: PromptConfig }) {
  const { dispatch, getState } = useAppStore();
  const { leftButtonConfig: left, rightButtonConfig: right } = config;
  const primary = right.primaryButton === true;

  const press = (action?: () => void) => () => {
    // Of two quick presses only the first finds the prompt open.
    if (selectPromptConfig(getState()) !== config) return;
    // Closed first, so that the action may open the next prompt.
    dispatch(dismissPrompt());
    action?.();
  };

  const alone = left ? undefined : 'center';
  return (
    <View.Row
      justifyContent={alone ?? (primary ? 'space-between' : 'space-around')}
      paddingHorizontal={primary ? 'medium' : undefined}
      paddingVertical={primary ? 'small' : undefined}
    >
      {left && (
        <View.Column
          flex={!primary}
          paddingVertical="small"
          alignItems="center"
          style={!primary && styles.separator}
        >
          <Button.Unstyled id="left" eventID={`prompt_${left.label}`} onPress={press(left.action)}>
            <Text.CtaButton fontColor={left.fontColor} paddingHorizontal={primary ? 'medium' : undefined}>
              {left.label}
            </Text.CtaButton>
          </Button.Unstyled>
        </View.Column>
      )}
      <View.Column flex={!primary && Boolean(left)} paddingVertical="small" alignItems="center">
        {primary ? (
          <Button.Primary id="right" eventID={`prompt_${right.label}`} onPress={press(right.action)}>
            <Text.CtaButton fontColor="$colors-baseWhite">{right.label}</Text.CtaButton>
          </Button.Primary>
        ) : (
          <Button.Unstyled id="right" eventID={`prompt_${right.label}`} onPress={press(right.action)}>
            <Text.CtaButton fontColor={right.fontColor ?? '$colors-interactionPrimary'}>
              {right.label}
            </Text.CtaButton>
          </Button.Unstyled>
        )}
      </View.Column>
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  separator: { borderRightWidth: '@hairline', borderRightColor: '$colors-baseGrayLight' },
});
