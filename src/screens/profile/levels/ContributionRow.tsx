import { ScaledStyleSheet, Text, View } from '@/components';

interface Props {
  label: string;
  value?: number;
}

export const ContributionRow = ({ label, value }: Props) => (
  <>
    <View.Row justifyContent="space-between" paddingVertical="mediumSmall">
      <Text.Body>{label}</Text.Body>
      <Text.BodyBold>{value || 0}</Text.BodyBold>
    </View.Row>
    <View.Divider style={styles.line} />
  </>
);

const styles = ScaledStyleSheet.create({ line: { backgroundColor: '$colors-black' } });
