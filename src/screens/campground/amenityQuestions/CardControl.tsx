/*
 * Draws a round answer button that reports its press as a click event with the question's name and
 * the campground under review. The icon alone decides which answer the event, test id and spoken
 * label name; what the press does is up to onPress.
 */
import { Icon, type IconKey } from '@/components/icon';
import { type ColorToken, ScaledStyleSheet, shadows } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { useAppSelector } from '@/store/react';
import { selectDisplayedCampgroundToReviewId } from '@/store/ui/uiSelectors';

export interface CardControlProps {
  /** Name of the question, for the click event. */
  name?: string;
  icon: IconKey;
  tintColor: ColorToken;
  onPress(): void;
}

/** The round button that answers a card. */
export function CardControl({ name, icon, tintColor, onPress }: CardControlProps) {
  const campgroundId = useAppSelector(selectDisplayedCampgroundToReviewId);
  // 'check' gives 'yes' and the event 'amenity_yes'; any other icon counts as 'no', so a new icon
  // would need a case here.
  const answer = icon === 'check' ? 'yes' : 'no';
  return (
    <EventedTouchableOpacity
      eventID={`amenity_${answer}`}
      testID={`amenity_${answer}`}
      eventData={{ name, campgroundId: String(campgroundId ?? '') }}
      onPress={onPress}
      accessibilityLabel={answer === 'yes' ? 'Yes' : 'No'}
      style={styles.button}
    >
      <Icon icon={icon} size="largeSmall" tintColor={tintColor} />
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  button: {
    ...shadows.quarvelBoxShadow,
    width: '64@mvs',
    height: '64@mvs',
    borderRadius: '32@vs',
    backgroundColor: '$colors-baseWhite',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
