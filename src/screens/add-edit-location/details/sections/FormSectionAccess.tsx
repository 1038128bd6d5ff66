import { FormBoxedCheckbox } from '@/components/form';
import { useFormValue } from '@/components/form/useForm';
import { campgroundAccessTypes } from '../locationAttributes';
import { Section } from '../Section';

const opposites: Record<string, string | undefined> = {
  accessHike: 'accessDrive',
  accessDrive: 'accessHike',
};

function AccessBox({ access }: { access: (typeof campgroundAccessTypes)[number] }) {
  const { key, label, subLabel, icon } = access;
  const isOn = Boolean(useFormValue(key));
  const isOppositeOn = Boolean(useFormValue(opposites[key]));
  // A stored place may have both: then either can still be unticked.
  const isDisabled = isOppositeOn && !isOn;
  return (
    <FormBoxedCheckbox
      id={key}
      eventID={key}
      label={label}
      subLabel={subLabel}
      icon={icon}
      disabled={isDisabled}
    />
  );
}

export const FormSectionAccess = () => (
  <Section header="Access">
    {campgroundAccessTypes.map((access) => (
      <AccessBox key={access.key} access={access} />
    ))}
  </Section>
);
