import { useState } from 'react';
import { Keyboard } from 'react-native';
import { BoxedInput, View } from '@/components';

/** Passes every text on as it is typed, since the prompt's own button sends it. */
export function DeviceIdInput({ onSubmit }: { onSubmit(id: string): void }) {
  const [id, setId] = useState('');
  return (
    <View.Column marginVertical="medium" style={{ paddingBottom: 10 }}>
      <BoxedInput
        id="test_device_id_input"
        placeholder="Enter device ID here"
        autoFocus
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        onSubmitEditing={Keyboard.dismiss}
        value={id}
        onChangeText={(text) => {
          setId(text);
          if (text) onSubmit(text);
        }}
      />
    </View.Column>
  );
}
