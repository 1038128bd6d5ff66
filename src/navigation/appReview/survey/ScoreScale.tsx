import { Button, ScaledStyleSheet, Text, View } from '@/components';

const scores = Array.from({ length: 11 }, (_, score) => score);

interface Props {
  score?: number;
  disabled: boolean;
  onChange(score: number): void;
}

export function ScoreScale({ score: chosen, disabled, onChange }: Props) {
  return (
    <View.Row justifyContent="center" flexWrap="wrap" style={styles.row}>
      {scores.map((score) => {
        const isChosen = score === chosen;
        return (
          <Button.Outline
            key={score}
            eventID={`nps_survey_rating_${score}`}
            disabled={disabled}
            onPress={() => onChange(score)}
            accessibilityState={{ selected: isChosen, disabled }}
            style={[styles.score, isChosen && styles.chosen]}
          >
            <Text.BodyLargeSemiBold fontColor={isChosen ? '$colors-baseWhite' : '$colors-interactionPrimary'}>
              {score}
            </Text.BodyLargeSemiBold>
          </Button.Outline>
        );
      })}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  row: { rowGap: 8 },
  score: {
    minWidth: '48@ms0.2',
    minHeight: '48@ms0.2',
    borderRadius: '24@ms0.2',
    borderWidth: 2,
    paddingHorizontal: 0,
    paddingVertical: 0,
    justifyContent: 'center',
    marginHorizontal: '@small',
  },
  chosen: { backgroundColor: '$colors-interactionActive', borderColor: '$colors-interactionActive' },
});
