import { Button } from '@/components/button';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { useAppDispatch } from '@/store/react';
import { answerPrompt } from './answerPrompt';
import type { PromptConfig } from './promptSlice';

export function PromptButtons({ config }: { config: PromptConfig }) {
  const dispatch = useAppDispatch();
  const { leftButtonConfig: left, rightButtonConfig: right } = config;
  const primary = right.primaryButton === true;

  const press = (action?: () => void) => () => dispatch(answerPrompt(config, action));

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
