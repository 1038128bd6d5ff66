import { Icon, type IconKey, View } from '@/components';
import { SegmentedControl } from './SegmentedControl';

type Answer = boolean | null;

const answers: { label: string; value: Answer }[] = [
  { label: 'Yes', value: true },
  { label: 'No', value: false },
  { label: 'Unsure', value: null },
];
const labels = answers.map(({ label }) => label);
const UNSURE = answers.length - 1;

interface Props {
  id: string;
  label: string;
  icon: IconKey;
  value: unknown;
  setValue(answer: Answer, id: string): void;
}

/** Whether a place has something; never answered counts as unsure. */
export function AmenitySelector({ id, label, icon, value, setValue }: Props) {
  const index = answers.findIndex((answer) => answer.value === value);
  return (
    <View.Row alignItems="center">
      <View.Column marginRight="base">
        <Icon icon={icon} />
      </View.Column>
      <SegmentedControl
        id={id}
        label={label}
        options={labels}
        defaultValue={index < 0 ? UNSURE : index}
        setValue={(chosen) => setValue(answers[chosen].value, id)}
      />
    </View.Row>
  );
}
