import { Icon, ScaledStyleSheet, Text, View } from '@/components';
import type { Alert } from '@/store/models/resources';
import { ToggleAlert } from './ToggleAlert';

interface Props {
  id: string;
  alerts: Alert[];
}

/** What is in the way of a stay at the moment. */
export function AlertBox({ id, alerts }: Props) {
  const count = alerts.length;
  const renderDetails = () =>
    alerts.map(
      (alert) =>
        alert.body && (
          <Text.BodySmall key={alert.id} textAlign="left">
            {alert.body.trimEnd()}
          </Text.BodySmall>
        ),
    );
  return (
    <View.Row style={styles.box}>
      <View style={styles.accent} />
      <View.Column flex gap="medium" style={styles.content}>
        {alerts.some(({ alertType }) => alertType === 'closure') && (
          <View.Row alignItems="center" gap="mediumSmall">
            <Icon icon="clock" size="mediumLarge" />
            <Text.BodySmallSemiBold flex>Campground closed for season</Text.BodySmallSemiBold>
          </View.Row>
        )}
        <ToggleAlert
          id={id}
          title={`Warning ${count} ${count === 1 ? 'alert' : 'alerts'} in effect`}
          subtitle={count > 1 ? `There are ${count} warnings in effect` : 'There is a warning in effect'}
          renderDetails={renderDetails}
        />
      </View.Column>
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    backgroundColor: '$colors-baseNeutral',
    borderRadius: '@borderRadiusLarge',
    marginBottom: '@mediumLarge',
    overflow: 'hidden',
  },
  accent: { width: '@base', backgroundColor: '$colors-interactionErrorRed' },
  content: { padding: '@medium' },
});
