import { FieldColumn } from '@/components/form/FieldColumn';
import { Checkbox } from '@/components/form/fields/Checkbox';
import { useFormActions, useFormState } from '@/components/form/useForm';
import type { LocationModel } from '../../LocationRecord';
import { CheckboxRow } from '../CheckboxRow';
import { Section } from '../Section';
import { SeasonDate } from './SeasonDate';

const wholeYear = {
  seasonStartMonth: '01',
  seasonStartDay: '01',
  seasonEndMonth: '12',
  seasonEndDay: '31',
};
const noSeason = { seasonStartMonth: '', seasonStartDay: '', seasonEndMonth: '', seasonEndDay: '' };

function OpenAllYear() {
  const { setValues } = useFormActions();
  const isOpenAllYear = useFormState(({ values }) =>
    Object.entries(wholeYear).every(([id, value]) => values[id] === value),
  );
  return (
    <Checkbox.LeftAligned
      id="openAllYear"
      value={isOpenAllYear}
      setValue={(isTicked) => setValues?.(isTicked ? wholeYear : noSeason)}
    >
      <CheckboxRow>
        <Checkbox.Label label="None - open all year" />
      </CheckboxRow>
    </Checkbox.LeftAligned>
  );
}

/** `location`: the stored place that is edited. */
export const FormSectionSeasonOpenClose = ({ location }: { location?: LocationModel }) => (
  <Section header="Season Open and Close">
    <OpenAllYear />
    <FieldColumn>
      <SeasonDate edge="Start" stored={location?.seasonStart} />
      <SeasonDate edge="End" stored={location?.seasonEnd} />
    </FieldColumn>
  </Section>
);
