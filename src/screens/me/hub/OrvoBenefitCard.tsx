import {
  Button,
  Card,
  EventedTouchableOpacity,
  ScaledStyleSheet,
  Text,
  touchableStandards,
  View,
} from '@/components';
import { UserSectionHeader } from '../../profile/UserSectionHeader';
import { type Benefit, ctaLabels, getBenefitEventID, getBenefitTestID } from './benefits';
import { getIsSimplifiedHub } from './getIsSimplifiedHub';
import { OrvoBenefitQuarvelAlerts } from './OrvoBenefitQuarvelAlerts';
import { OrvoBenefitTripPlanner } from './OrvoBenefitTripPlanner';
import { useBenefitAction } from './useBenefitAction';
import { useSeeAllTrips } from './useSeeAllTrips';

const liveSections: Partial<Record<Benefit['type'], () => React.JSX.Element>> = {
  quarvel_alerts: OrvoBenefitQuarvelAlerts,
  trips: OrvoBenefitTripPlanner,
};

interface LayoutProps {
  benefit: Benefit;
  header: React.JSX.Element;
  onPress(): void;
}

const getNames = ({ type }: Benefit) => ({
  testID: getBenefitTestID(type),
  eventID: getBenefitEventID(type),
});

function FullCard({ benefit, header, onPress }: LayoutProps) {
  const LiveSection = liveSections[benefit.type];
  return (
    <View.Column paddingHorizontal="mediumLarge" marginBottom="mediumLarge">
      {header}
      {LiveSection ? (
        <LiveSection />
      ) : (
        <Card border>
          <Card.Image uri={benefit.cardImage} style={styles.picture} resizeMode="cover" />
          <View.Column style={styles.text}>
            <Text.TitleSmall textAlign="left" marginVertical="base">
              {benefit.description}
            </Text.TitleSmall>
            <Button.Unstyled {...getNames(benefit)} onPress={onPress} style={styles.cta}>
              <Text.CtaButton fontColor="$colors-interactionPrimary">
                {ctaLabels[benefit.type]}
              </Text.CtaButton>
            </Button.Unstyled>
          </View.Column>
        </Card>
      )}
    </View.Column>
  );
}

function SimplifiedRow({ benefit, header, onPress }: LayoutProps) {
  const LiveSection = liveSections[benefit.type];
  return (
    <View.Column
      paddingHorizontal="mediumLarge"
      paddingBottom="mediumLarge"
      style={[styles.row, benefit.type === 'bookings' && styles.lastRow]}
    >
      <EventedTouchableOpacity
        {...getNames(benefit)}
        onPress={onPress}
        activeOpacity={LiveSection ? 1 : touchableStandards.baseTouchableOpacity}
      >
        {header}
        {benefit.description && (
          <Text.BodySmallSemiBold textAlign="left">{benefit.description}</Text.BodySmallSemiBold>
        )}
      </EventedTouchableOpacity>
      {LiveSection && <LiveSection />}
    </View.Column>
  );
}

/** One of the hub's tools. */
export function OrvoBenefitCard(benefit: Benefit) {
  const onPress = useBenefitAction(benefit);
  const seeAllTrips = useSeeAllTrips();
  const header = (
    <UserSectionHeader
      heading={benefit.sectionHeader}
      includeOrvoPill
      {...(benefit.type === 'trips' && seeAllTrips)}
    />
  );
  const Layout = getIsSimplifiedHub() ? SimplifiedRow : FullCard;
  return <Layout benefit={benefit} header={header} onPress={onPress} />;
}

const styles = ScaledStyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 335 / 171 },
  text: { paddingTop: '@small', paddingHorizontal: '@medium', paddingBottom: '@medium' },
  cta: { alignSelf: 'flex-start' },
  row: { borderTopWidth: '@hairline', borderColor: '$colors-baseTint' },
  lastRow: { borderBottomWidth: '@hairline' },
});
