import { useState } from 'react';
import { Text, View } from '@/components';

function getTerms(year: number) {
  return [
    'Offer valid for Orvo customers only, subject to availability, reservations required.',
    'Receive 10% off the daily rate on all RV sites and all rental accommodations listed on the operator’s rental website.',
    'Not valid at Copper Mesa, Heron Bay and Sunset Palms, nor for tiny homes at Alder Falls, Lantern Creek and Tamarack Ridge.',
    'Valid for new reservations only. Rates do not include taxes. Valid for stays of 1 to 6 days.',
    `Must book by December 30, ${year} and complete the stay by December 31, ${year}.`,
    'Employees of the operator are not eligible. Amenities vary by location.',
    'May not be combined with any other offer. Not valid during holidays or special events.',
    'Contact the property manager for details.',
  ].join(' ');
}

/** The conditions of the operator's own offer, for who wants to read them. */
export function OfferTerms() {
  const [isShown, setIsShown] = useState(false);
  return (
    <View.Column gap="base">
      <Text.BodyBold
        fontColor="$colors-interactionPrimary"
        eventID="orvo_discount_terms"
        testID="orvo_discount_terms"
        accessibilityState={{ expanded: isShown }}
        onPress={() => setIsShown(!isShown)}
      >
        {isShown ? 'Hide ' : 'Show '}Terms & Conditions
      </Text.BodyBold>
      {isShown && <Text.BodySmall>{getTerms(new Date().getFullYear())}</Text.BodySmall>}
    </View.Column>
  );
}
