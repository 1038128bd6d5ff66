import {
  Card,
  EventedTouchableOpacity,
  Icon,
  type IconKey,
  ScaledStyleSheet,
  Text,
  View,
} from '@/components';
import { checkable } from '@/components/form/fields/checkable';
import { RadioButton } from '@/components/form/fields/RadioButton';
import { useCardSelected } from '@/components/form/fields/useCardSelected';
import { useForm } from '@/components/form/useForm';
import { useTripWizard } from './useTripWizard';

export interface TripControlCardProps {
  id: string;
  title: string;
  /** What choosing the card stores. */
  value: string | boolean;
  body?: string;
  icon?: IconKey;
  showBorder?: boolean;
}

/** One of the answers to a question, of which one can be chosen. */
export function TripControlCard({ id, title, value, body, icon, showBorder = true }: TripControlCardProps) {
  const { setState } = useTripWizard();
  const form = useForm(id);
  const { isSelected, cardPadding, selectStyle } = useCardSelected(form.value, value);
  const Title = isSelected ? Text.BodySemiBold : Text.Body;
  const choose = () => {
    setState(id, value);
    form.setValue(value);
  };
  return (
    <EventedTouchableOpacity
      eventID={`trip_recommend_stops_${isSelected ? 'no' : 'yes'}`}
      testID={`${id}_${value}`}
      onPress={choose}
      style={styles.touchable}
      {...checkable('radio', isSelected)}
    >
      <Card style={[cardPadding, styles.card, showBorder && selectStyle]}>
        <View.Row alignItems="center" gap="base">
          <RadioButton.Selected selected={isSelected} />
          <View.Column flex gap="small">
            <Title textAlign="left">{title}</Title>
            {body && <Text.BodySmall style={styles.body}>{body}</Text.BodySmall>}
          </View.Column>
          {icon && <Icon icon={icon} size="largeSmall" />}
        </View.Row>
      </Card>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  // Cards side by side are equally high.
  touchable: { flexGrow: 1 },
  card: { flexGrow: 1, paddingHorizontal: '@mediumSmall', justifyContent: 'center' },
  body: { textAlign: 'left' },
});
