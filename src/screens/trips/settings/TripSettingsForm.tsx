import type { ReactNode } from 'react';
import { FetchPlaceholder } from '@/components/fetched';
import { Form } from '@/components/form';
import { SettingsPage } from './SettingsPage';
import { useSettingsStart } from './useSettingsStart';
import { useUpdateSettings } from './useUpdateSettings';

/** Collects what the sheets of the settings have changed. */
export function TripSettingsForm({ children }: { children: ReactNode }) {
  const { values, fetched } = useSettingsStart();
  const update = useUpdateSettings();
  if (!values) {
    return (
      <SettingsPage>
        <FetchPlaceholder fetched={fetched} />
      </SettingsPage>
    );
  }
  return (
    <Form disableHeader initialValues={{ ...values }} onSubmit={update}>
      {children}
    </Form>
  );
}
