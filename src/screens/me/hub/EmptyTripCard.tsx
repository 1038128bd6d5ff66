import { Button, Card, Icon, Text, useComponentDimensions, View } from '@/components';

/** Invites to plan the first trip. */
export function EmptyTripCard({ buildTrip }: { buildTrip(): unknown }) {
  const [{ width }, onLayout] = useComponentDimensions();
  return (
    <Card border onLayout={onLayout}>
      <Card.Image
        uri="benefits_trips"
        width={width}
        height={width * 0.51}
        disableDimensionScaling
        resizeMode="cover"
      />
      <Card.Info>
        <Button.Unstyled eventID="trip_add" onPress={() => buildTrip()}>
          <View.Row alignItems="center" justifyContent="center">
            <Icon icon="plus" size="base" tintColor="$colors-interactionPrimary" />
            <Text.CtaButton marginLeft="small" fontColor="$colors-interactionPrimary">
              Plan Your First Trip
            </Text.CtaButton>
          </View.Row>
        </Button.Unstyled>
      </Card.Info>
    </Card>
  );
}
