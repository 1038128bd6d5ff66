import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Card, EventedTouchableOpacity, Icon, type IconKey, standardsParser, Text, View } from '@/components';

/** Of the picture. */
const HEIGHT_TO_WIDTH = 160 / 326;

const facts: [icon: IconKey, text: string][] = [
  ['clock', '13 h 33 min'],
  ['car', '812 Miles'],
  ['fuel', '$102.96'],
];

interface Props {
  eventID: string;
  onPress(): void;
}

/** What a trip looks like, for who has none. */
export function TripsPreviewCard({ eventID, onPress }: Props) {
  const frame = useSafeAreaFrame();
  const width = Math.min(frame.width * 0.87, frame.width - 2 * standardsParser('mediumLarge'));
  return (
    <View.Column gap="mediumSmall" style={{ width }}>
      <EventedTouchableOpacity eventID={eventID} onPress={onPress}>
        <Card shadow>
          <Card.Image
            uri="trips_preview"
            width={width}
            height={width * HEIGHT_TO_WIDTH}
            disableDimensionScaling
            resizeMode="cover"
          />
          <Card.Info>
            <View.Row flexWrap="wrap" gap="mediumSmall">
              {facts.map(([icon, text]) => (
                <View.Row key={icon} alignItems="center" gap="small">
                  <Icon icon={icon} size="base" tintColor="$colors-baseBrown" />
                  <Text.BodyXSmall>{text}</Text.BodyXSmall>
                </View.Row>
              ))}
            </View.Row>
          </Card.Info>
        </Card>
      </EventedTouchableOpacity>
      <Text.BodySmall textAlign="left">Find the best campgrounds along your driving route.</Text.BodySmall>
    </View.Column>
  );
}
