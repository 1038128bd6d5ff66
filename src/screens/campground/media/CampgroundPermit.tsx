import { useMemo } from 'react';
import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { campgroundGetPermitClick } from '@/services/analytics/eventNames';
import { openURL } from '@/services/urls';
import { makeSelectPermitForCampground } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { useCampground } from '../details/useCampground';

const categoriesWithPermits = ['established', 'dispersed'];
const LABEL = 'Get a Permit';

/** Whether one may camp here without asking, and whom to ask. */
export function CampgroundPermit() {
  const { id, name = '', category, permitRequired } = useCampground();
  const permit = useAppSelector(useMemo(() => makeSelectPermitForCampground(id), [id]));
  if (!categoriesWithPermits.includes(category ?? '') || typeof permitRequired !== 'boolean') return null;

  const openPermit = () => {
    if (!permit?.url) return;
    AnalyticsService.event(campgroundGetPermitClick, {
      buttonName: LABEL,
      pageID: 'Campground Page View',
      campgroundCategory: category,
      campgroundID: id,
    });
    openURL(permit.url);
  };
  const need = permitRequired
    ? ['requires a', permit?.name, 'permit.'].filter(Boolean).join(' ')
    : 'does not require a permit.';
  return (
    <View.Column marginTop="mediumSmall" marginBottom="medium" gap="medium" style={styles.box}>
      <Text.Markdown>{`${name} ${need}`}</Text.Markdown>
      {permitRequired && (
        <Button.Primary eventID="permit_website" onPress={openPermit}>
          <Text.CtaButton fontColor="$colors-baseWhite">{LABEL}</Text.CtaButton>
        </Button.Primary>
      )}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  box: { paddingBottom: 40, borderBottomWidth: 1, borderBottomColor: '$colors-baseTint' },
});
