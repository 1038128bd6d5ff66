import { useMemo, useRef } from 'react';
import { Text } from '@/components';
import { useFormValue } from '@/components/form/useForm';
import { useAddEditWizardContext } from '../../wizard/AddEditWizardContext';
import { useLocationModel } from '../../wizard/save/useLocationModel';
import { AttributeBoxes } from '../AttributeBoxes';
import { FixedValues } from '../FixedValues';
import type { LocationAttribute } from '../locationAttributes';
import { Section } from '../Section';
import { YesNo } from '../YesNo';

const waters: LocationAttribute[] = [
  { key: 'river', name: 'River', icon: 'river' },
  { key: 'lake', name: 'Lake', icon: 'lake' },
  { key: 'ocean', name: 'Ocean', icon: 'ocean' },
];

/** Takes back what the stored place has; the rest is not sent. */
function useNoWaters() {
  // A new place has its id from the first save on, and only the wizard knows it.
  const { formValues } = useAddEditWizardContext();
  const id = useFormValue('id') ?? formValues.id;
  const type = useFormValue('type') ?? formValues.type;
  const place = useLocationModel({ locationId: id as string, locationType: type as string });
  const stored = place as Record<string, unknown> | undefined;
  // Also after a save that waits: the next one must not forget what it takes back.
  const had = useRef(new Set<string>()).current;
  for (const { key } of waters) if (stored?.[key]) had.add(key);
  const [river, lake, ocean] = waters.map(({ key }) => (had.has(key) ? false : undefined));
  return useMemo(() => ({ river, lake, ocean }), [river, lake, ocean]);
}

export function FormSectionLocationFeatures() {
  const hasNone = useFormValue('hasLocationFeatures') === 'No';
  const noWaters = useNoWaters();
  return (
    <Section header="Location Features">
      {hasNone && <FixedValues values={noWaters} />}
      <Text.BodySemiBold textAlign="left" marginBottom="base">
        This location is directly connected to a river, lake, or ocean.
      </Text.BodySemiBold>
      <YesNo id="hasLocationFeatures" />
      <AttributeBoxes rows={waters} disabled={hasNone} />
    </Section>
  );
}
