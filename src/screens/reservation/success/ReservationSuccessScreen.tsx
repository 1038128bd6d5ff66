import { useEffect } from 'react';
import { getReservation } from '@/actions/fetch';
import {
  Button,
  FetchPlaceholder,
  Footer,
  Icon,
  ScaledStyleSheet,
  ScrollView,
  standardsParser,
  Text,
  useComponentDimensions,
  useFetched,
  View,
} from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectDisplayedReservationId } from '@/store/ui/uiSelectors';
import { ReservationRow } from '../checkout/ReservationRow';
import { TotalRow } from '../checkout/TotalRow';
import { useCharges } from '../checkout/useCharges';
import { selectDisplayedReservation } from '../displayedReservation';
import { noteReceiptSeen } from '../payment/tellBooking';
import { getReceiptSections } from './getReceiptSections';
import { ReservationDetailSection } from './ReservationDetailSection';
import { useDone } from './useDone';

const categories = ['rateCharge', 'additionalCharge', 'bookingFee', 'tax'];

/** The receipt of a booked stay. */
export function ReservationSuccessScreen() {
  const id = useAppSelector(selectDisplayedReservationId);
  const dispatch = useAppDispatch();
  const reservation = useAppSelector(selectDisplayedReservation);
  const { confirmationText, faqText, total } = reservation ?? {};
  const { items, fetched } = useCharges();
  const [onScroll] = useAnimatedHeader({ title: 'Booking complete' });
  const [footer, onFooterLayout] = useComponentDimensions();
  const done = useDone();
  // The booking counts even when the answer that describes it was lost.
  const { load } = useFetched(id && !reservation?.confirmationCode ? getReservation(id) : undefined);
  useEffect(load, [load]);
  useEffect(() => {
    if (id) void dispatch(noteReceiptSeen(id));
  }, [id, dispatch]);
  return (
    <View.Column flex backgroundColor="$colors-baseWhite">
      <ScrollView
        isAnimated
        onScroll={onScroll}
        topInset="header"
        contentContainerStyle={{
          paddingHorizontal: standardsParser('mediumLarge'),
          paddingBottom: footer.height + standardsParser('mediumLarge', true),
        }}
      >
        <View.Row alignItems="center" marginVertical="medium">
          <View style={styles.badge}>
            <Icon icon="check" size="medium" tintColor="$colors-baseWhite" />
          </View>
          <Text.Title textAlign="left" flexShrink>
            Booking complete!
          </Text.Title>
        </View.Row>
        <Text.Markdown>{confirmationText || 'Booking Complete'}</Text.Markdown>
        <View.Column
          backgroundColor="$colors-baseNeutral"
          borderRadius="borderRadiusMedium"
          padding="medium"
          marginTop="medium"
        >
          <Text.BodyBold marginBottom="base">summary</Text.BodyBold>
          {categories
            .flatMap((category) => items?.[category] ?? [])
            .map((row) => (
              <ReservationRow key={row.id} row={row} />
            ))}
          <FetchPlaceholder isInline fetched={fetched} failureText="The charges couldn’t be loaded." />
          <View.Divider backgroundColor="$colors-baseGray" marginVertical="base" />
          <TotalRow total={total} />
        </View.Column>
        {getReceiptSections(reservation ?? {}).map((section) => (
          <ReservationDetailSection key={section.title} {...section} />
        ))}
        {faqText ? (
          <View.Column marginTop="medium">
            <Text.Markdown>{faqText}</Text.Markdown>
          </View.Column>
        ) : null}
      </ScrollView>
      <Footer onLayout={onFooterLayout}>
        <Button.Primary eventID="reservation_complete" onPress={done}>
          <Text.CtaButton fontColor="$colors-baseWhite">Done</Text.CtaButton>
        </Button.Primary>
      </Footer>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  badge: {
    width: '40@vs',
    height: '40@vs',
    borderRadius: '20@vs',
    marginRight: '@medium',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$colors-interactionPrimary',
  },
});
