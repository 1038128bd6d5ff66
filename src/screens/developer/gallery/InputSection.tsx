/*
 * Renders a boxed input for each entry of a fixed list. Each keeps its own text in state, so
 * typing in one leaves the others alone.
 */
import { useState } from 'react';
import { BaseInput, type BoxedInputProps, View } from '@/components';
import { Section } from './Section';

const fields: BoxedInputProps[] = [
  { id: 'name', label: 'Name of the place', placeholder: 'Such as Blue Lake' },
  { id: 'search', icon: 'search', placeholder: 'Search', isLoading: true },
  { id: 'password', label: 'Password', secureTextEntry: true },
  { id: 'email', label: 'E-mail', placeholder: 'you@example.com', error: 'Not an address' },
  { id: 'notes', label: 'Notes', placeholder: 'How was your stay?', multiline: true },
];

function Field(props: BoxedInputProps) {
  // Only the entry with the id 'name' starts filled. In the input below, value and onChangeText
  // come after the spread, so an entry can't replace them.
  const [value, setValue] = useState(props.id === 'name' ? 'Blue Lake' : '');
  return (
    <View.Column>
      <BaseInput.Boxed {...props} value={value} onChangeText={setValue} />
    </View.Column>
  );
}

export function InputSection() {
  return (
    <Section title="Text fields">
      {fields.map((field) => (
        <Field key={field.id} {...field} />
      ))}
    </Section>
  );
}
