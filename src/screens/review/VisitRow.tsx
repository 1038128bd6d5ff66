import { ScaledStyleSheet, Text, View } from '@/components';
import type { Review } from '@/store/models/resources';
import { months, toMonthId } from '@/utils/months';

/** The server numbers the months; a review that waits for its upload has the form's "03". */
export const getMonthName = (month: Review['month'] | number): string | undefined =>
  months.find(({ id }) => id === toMonthId(month))?.name;

/** Which site the author had, and when. */
export function VisitRow({ review: { site, month } }: { review: Pick<Review, 'site' | 'month'> }) {
  const monthName = getMonthName(month);
  if (!site && !monthName) return null;
  return (
    <View.Row marginTop="medium">
      {Boolean(site) && (
        <View.Column marginRight="largeSmall" style={styles.site}>
          <Text.TitleXSmallSans textAlign="left">Site</Text.TitleXSmallSans>
          <Text.BodySmall textAlign="left" numberOfLines={2}>
            {site}
          </Text.BodySmall>
        </View.Column>
      )}
      {monthName && (
        <View.Column testID="monthOfVisit">
          <Text.TitleXSmallSans textAlign="left">Month of visit</Text.TitleXSmallSans>
          <Text.BodySmall textAlign="left">{monthName}</Text.BodySmall>
        </View.Column>
      )}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({ site: { maxWidth: '27%' } });
