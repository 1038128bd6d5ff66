import { Rating, ScaledStyleSheet, Text, View } from '@/components';
import type { Campground } from '@/store/models/resources';

const rows = [
  { stars: 5, field: 'fiveStarReviewsCount' },
  { stars: 4, field: 'fourStarReviewsCount' },
  { stars: 3, field: 'threeStarReviewsCount' },
  { stars: 2, field: 'twoStarReviewsCount' },
  { stars: 1, field: 'oneStarReviewsCount' },
] as const;

type RatingCounts = Partial<Pick<Campground, (typeof rows)[number]['field']>>;

/** How many reviews gave each number of stars. */
export function RatingBreakdown({ campground }: { campground: RatingCounts }) {
  return (
    <View.Column>
      <Text.BodySmallBold textAlign="left" marginBottom="medium">
        RATINGS BREAKDOWN
      </Text.BodySmallBold>
      <View.Row flexWrap="wrap">
        {rows.map(({ stars, field }) => (
          <View.Row key={stars} alignItems="center" paddingVertical="base" style={styles.cell}>
            <Rating rating={stars} size="medium" />
            <Text.Body marginLeft="medium">{campground[field] ?? 0}</Text.Body>
          </View.Row>
        ))}
      </View.Row>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ cell: { width: '50%' } });
