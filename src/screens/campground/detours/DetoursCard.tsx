import { useEffect } from 'react';
import { EventedTouchableOpacity, Image, ScaledStyleSheet, Text, View } from '@/components';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { Detour } from './useDetours';

interface Props {
  detour: Detour;
  onPress(): void;
  eventData: Record<string, unknown>;
}

const PHOTO_SIZE = '80@s';

export function DetoursCard({ detour, onPress, eventData }: Props) {
  const { destination, destinationLabel, formattedDuration } = detour;
  const photoUrl = destination?.photoUrl;
  useEffect(() => {
    if (photoUrl && destinationLabel && formattedDuration) return;
    const fields = { photoUrl, destinationLabel, formattedDuration };
    AnalyticsService.exception('detour_card_missing_fields', new Error('A detour lacks a field'), fields);
  }, [photoUrl, destinationLabel, formattedDuration]);
  return (
    <EventedTouchableOpacity
      eventID="detour_card"
      eventData={eventData}
      accessibilityLabel={`Detour to ${destinationLabel}`}
      onPress={onPress}
    >
      <View.Row style={[styles.card, !photoUrl && styles.indented]}>
        <Image
          uri={photoUrl}
          width={PHOTO_SIZE}
          height={PHOTO_SIZE}
          disableDimensionScaling
          resizeMode="cover"
          fitPlaceholderToSize
        />
        <View.Column flex gap="small" alignItems="flex-start" style={styles.texts}>
          <Text.TitleCompact
            textAlign="left"
            fontColor="$colors-baseBrown"
            numberOfLines={2}
            ellipsizeMode="tail"
            allowFontScaling={false}
          >
            {destinationLabel}
          </Text.TitleCompact>
          {formattedDuration && (
            <Text.BodySmall allowFontScaling={false}>{formattedDuration} away</Text.BodySmall>
          )}
        </View.Column>
      </View.Row>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    height: PHOTO_SIZE,
    backgroundColor: '$colors-baseWhite',
    borderRadius: '@borderRadiusLarge',
    borderWidth: '1@s',
    borderColor: '$colors-baseGray',
    overflow: 'hidden',
  },
  indented: { paddingLeft: '@small' },
  texts: { padding: '@base' },
});
