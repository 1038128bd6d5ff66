/*
 * Puts unanswered questions in a fixed queue and walks through it by the index `front`. A press
 * first asks `start` to run the animation; if that agrees, the answer joins `answers`, and the
 * effect reports the whole set to the parent. When the card has left, the callback given to
 * useCardAnimation moves `front` on, and past the end of the queue the closing message takes over.
 * Answers are thus reported before the next card can be answered.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Text } from '@/components/text';
import { iconHitSlop, moderateVerticalScale, standardsParser } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View } from '@/components/view';
import { AmenityCard, type AmenityCardProps } from './AmenityCard';
import { type AmenityQuestions, AmenityResponse } from './AmenityResponse';
import { AnswerIndicator, type AnswerKind } from './AnswerIndicator';
import { CardControl } from './CardControl';
import { CardsCompleted } from './CardsCompleted';
import { useCardAnimation, useCardStyle } from './useCardAnimation';

/**
 * Numbers or booleans, depending on answerAsAmenityResponse. With booleans, a question answered
 * "unsure" has no key here, just like one not yet asked.
 */
export type AmenityAnswers = Record<string, AmenityResponse | boolean>;

export interface AmenitySelectionProps {
  /** Taken once, when the cards first show. */
  questions: AmenityQuestions;
  /** Gets every answer so far, first of all none. */
  onAmenityChange(answers: AmenityAnswers): void;
  completedTitle?: string;
  completedSubtitle?: string;
  /** Answers by number in place of true and false, which have no "unsure". */
  answerAsAmenityResponse?: boolean;
}

const responses = { yes: AmenityResponse.Yes, no: AmenityResponse.No, unsure: AmenityResponse.Unsure };
const flags = { yes: true, no: false, unsure: undefined };

interface MovingCardProps extends AmenityCardProps {
  gone: SharedValue<number>;
  index: number;
  /**
   * The waiting card is visible to the eye as it fades in, so it is hidden from screen readers
   * until it is in front.
   */
  isBehind: boolean;
}

function MovingCard({ gone, index, isBehind, ...card }: MovingCardProps) {
  const style = useCardStyle(gone, index);
  return (
    <Animated.View aria-hidden={isBehind} style={[styles.card, style]}>
      <AmenityCard {...card} />
    </Animated.View>
  );
}

/** Asks one question after the other, each on a card. */
export function AmenitySelection({
  questions,
  onAmenityChange,
  completedTitle = 'Nice job!',
  completedSubtitle = 'Save your review to continue.',
  answerAsAmenityResponse = false,
}: AmenitySelectionProps) {
  const frame = useSafeAreaFrame();
  // Kept from the first render because the parent may pass a shorter set after each answer, as
  // FormQuestions does. With three questions, the set would shrink to two after the first answer,
  // and front = 1 would then skip the second question.
  const [queue] = useState(() => Object.values(questions));
  const [front, setFront] = useState(0);
  const [answers, setAnswers] = useState<AmenityAnswers>({});
  const [lastAnswer, setLastAnswer] = useState<AnswerKind>('yes');
  const { gone, start, indicatorStyle } = useCardAnimation(() => setFront(front + 1));

  // biome-ignore lint/correctness/useExhaustiveDependencies: reports answers, not a new listener
  useEffect(() => onAmenityChange(answers), [answers]);

  // Also reached at once with an empty queue, and it keeps queue[front] below within range. It has
  // to stay after the hooks, which must run on every render.
  if (front >= queue.length) return <CardsCompleted title={completedTitle} subtitle={completedSubtitle} />;

  const { key, name } = queue[front];
  const answer = (kind: AnswerKind) => () => {
    // Goes first, so that a press while a card is leaving changes neither the indicator nor the
    // answer already given.
    if (!start(front)) return;
    setLastAnswer(kind);
    const value = answerAsAmenityResponse ? responses[kind] : flags[kind];
    // An undefined value leaves the state as it is, so the effect doesn't run and nothing is
    // reported, though the card still leaves.
    if (value !== undefined) setAnswers({ ...answers, [key]: value });
  };
  // Shared by the container and the cards: these are positioned absolutely and so give the
  // container no size of their own.
  const size = { width: frame.width * 0.9, height: moderateVerticalScale(300) };
  // Two cards at most are mounted, the front one and the next. They are reversed so that the front
  // one is drawn last and lies on top; the last question has no card behind it.
  return (
    <View.Column>
      <View style={[styles.cards, size, { marginBottom: standardsParser('mediumLarge', true) / 2 }]}>
        {queue
          .slice(front, front + 2)
          .map((question, place) => (
            <MovingCard
              key={question.key}
              gone={gone}
              index={front + place}
              isBehind={place > 0}
              icon={question.icon}
              question={question.question}
              {...size}
            />
          ))
          .reverse()}
        <AnswerIndicator kind={lastAnswer} style={indicatorStyle} />
      </View>
      <View.Row justifyContent="space-evenly" alignItems="center">
        <CardControl
          name={name}
          icon="close"
          tintColor="$colors-accentsGasStationRed"
          onPress={answer('no')}
        />
        <EventedTouchableOpacity
          eventID="amenity_unsure"
          eventData={{ name }}
          hitSlop={iconHitSlop}
          onPress={answer('unsure')}
        >
          <Text.BodySemiBold style={{ textDecorationLine: 'underline' }}>Unsure</Text.BodySemiBold>
        </EventedTouchableOpacity>
        <CardControl
          name={name}
          icon="check"
          tintColor="$colors-interactionPrimary"
          onPress={answer('yes')}
        />
      </View.Row>
    </View.Column>
  );
}

const styles = StyleSheet.create({
  cards: { alignSelf: 'center' },
  card: { position: 'absolute', top: 0, left: 0 },
});
