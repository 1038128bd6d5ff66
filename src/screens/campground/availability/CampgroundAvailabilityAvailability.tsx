/*
 * Shows one of three outcomes for the chosen dates: free, full or unknown. The outcome picks a set
 * of texts, picture and icon from a table, while the main button's action depends only on whether
 * the place is full: then it leads to the alert screen, otherwise to the reservation page. A full
 * place also offers a way back to the date step.
 */
import Animated from 'react-native-reanimated';
import { Button, Icon, type IconKey, Image, Text, useInsetsPadding, useIsLow, View } from '@/components';
import { openURL } from '@/services/urls';
import { toWebAddress } from '@/utils/webAddress';
import type { CampgroundAvailability } from './CampgroundAvailabilityContext';
import { campgroundAvailabilityEnteringAnimation } from './campgroundAvailabilityEnteringAnimation';

interface Result {
  title: string;
  picture: string;
  line: string;
  label: string;
  icon: IconKey;
}

/**
 * Common to "free" and "unknown", which both send the user to the reservation page and differ only
 * in title and label.
 */
const reserveElsewhere = {
  picture: 'field_report_intro',
  line: 'Leave The Quarvel to Reserve',
  icon: 'arrowRight',
} as const;

const results: Record<'free' | 'unknown' | 'full', Result> = {
  free: { ...reserveElsewhere, title: 'Campsites available', label: 'Go Reserve' },
  unknown: { ...reserveElsewhere, title: 'Availability unknown', label: 'Continue' },
  full: {
    title: 'Campground full',
    picture: 'campground_full',
    line: 'Get a cancellation alert!',
    label: 'Add Alert',
    icon: 'alertBell',
  },
};

/** Tells whether the place can be had for the dates, and leads on. */
export function CampgroundAvailabilityAvailability(props: CampgroundAvailability) {
  const { isAvailable, reservationUrl, navigateToQuarvelAlertScreen, setActiveStep } = props;
  const { bottom } = useInsetsPadding();
  // A smaller picture leaves room for the text and buttons on a low screen.
  const pictureSize = useIsLow() ? 56 : 141;
  // Compared with false on purpose: an undefined isAvailable means nobody can tell, and a plain
  // negation would show that as full.
  const isFull = isAvailable === false;
  // false gives 'full', true gives 'free', and undefined falls through both tests to 'unknown'.
  const result = results[isFull ? 'full' : isAvailable ? 'free' : 'unknown'];
  // An array, so that a full place can show the icon before the label and the others after it.
  // reverse() changes the array in place, which works because it is built anew on each render; the
  // keys are needed because React gets a list.
  const content = [
    <Text.CtaButton key="label" fontColor="$colors-baseWhite">
      {result.label}
    </Text.CtaButton>,
    <Icon key="icon" icon={result.icon} size="medium" tintColor="$colors-baseWhite" />,
  ];
  return (
    <Animated.ScrollView
      entering={campgroundAvailabilityEnteringAnimation}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      <View.Column alignItems="center" paddingTop="large" paddingHorizontal="mediumLarge">
        <Text.HeaderSmall accessibilityRole="header">{result.title}</Text.HeaderSmall>
        <Image
          uri={result.picture}
          width={pictureSize}
          height={pictureSize}
          resizeMode="contain"
          marginVertical="base"
        />
        <Text.Body marginBottom="mediumLarge">{result.line}</Text.Body>
        <Button.Primary
          eventID={isFull ? 'campgroundAvailabilityAddAlertButton' : 'campgroundAvailabilityGoReserveButton'}
          fullWidth
          onPress={isFull ? navigateToQuarvelAlertScreen : () => openURL(toWebAddress(reservationUrl))}
        >
          <View.Row alignItems="center" gap="base">
            {isFull ? content.reverse() : content}
          </View.Row>
        </Button.Primary>
        {isFull && (
          <Button.Unstyled
            eventID="campgroundAvailabilityChangeDatesButton"
            onPress={() => setActiveStep('DatePicker')}
          >
            <Text.CtaButton fontColor="$colors-interactionPrimary">Change Dates</Text.CtaButton>
          </Button.Unstyled>
        )}
      </View.Column>
    </Animated.ScrollView>
  );
}
