import { Card, ScaledStyleSheet, Text } from '@/components';

export const GreetingCard = () => (
  <Card
    border
    padding="medium"
    marginHorizontal="mediumLarge"
    marginTop="mediumLarge"
    marginBottom="medium"
    alignItems="center"
    style={styles.card}
  >
    <Text.BodyLargeBold textAlign="center" fontColor="$colors-accentsTeal" style={styles.heading}>
      YOUR ORVO BENEFITS
    </Text.BodyLargeBold>
    <Text.Body textAlign="center">Thank you for being a ORVO member of The Quarvel!</Text.Body>
  </Card>
);

const styles = ScaledStyleSheet.create({
  card: { backgroundColor: '$colors-successGreen' },
  heading: { letterSpacing: 1 },
});
