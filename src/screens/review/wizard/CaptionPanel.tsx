import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import {
  AboveKeyboard,
  BaseInput,
  Button,
  Image,
  outOfReach,
  readableColumn,
  ScaledStyleSheet,
  shadows,
  Text,
  useDisplayUri,
  View,
} from '@/components';
import { useSheetFocus } from '@/components/bottomSheet/useSheetFocus';
import { getMediaItemInfo } from '@/screens/media/mediaInfo';
import { isWeb } from '@/utils/platform';
import type { DraftMedia } from '../reviewUISlice';

interface CaptionPanelProps {
  /** Height at which the panel rests, out of sight. */
  restingHeight: number;
  target?: DraftMedia;
  isOpen: boolean;
  inputRef: RefObject<TextInput | null>;
  onChange(caption: string): void;
  onCancel(): void;
  onSave(): void;
}

/** Rises with the keyboard: the picture, and what the user writes of it. */
export function CaptionPanel({
  restingHeight,
  target,
  isOpen,
  inputRef,
  onChange,
  onCancel,
  onSave,
}: CaptionPanelProps) {
  const { width, height } = useSafeAreaFrame();
  const uri = useDisplayUri(target && getMediaItemInfo(target).mediaUrl);
  // On phones the panel also goes down with the keyboard, and must not take the back button then.
  const focus = useSheetFocus(isWeb && isOpen, onSave);
  useEffect(() => {
    if (isOpen) inputRef.current?.focus();
  }, [isOpen, inputRef]);
  return (
    <AboveKeyboard isOpen={isOpen} containerHeight={restingHeight}>
      {uri && (
        <Image uri={uri} width={width} height={height / 3} disableDimensionScaling resizeMode="cover" />
      )}
      <View setRef={focus.ref} style={styles.panel} {...(!isOpen && outOfReach)}>
        <View.Column style={readableColumn} padding="medium">
          <BaseInput.Boxed
            id="caption"
            label="Caption"
            value={target?.caption ?? ''}
            onChangeText={onChange}
            onSubmitEditing={onSave}
            returnKeyType="done"
            setRef={inputRef}
          />
          <View.Row justifyContent="space-between" alignItems="center" marginTop="medium">
            <Button.Unstyled eventID="media_edit_cancel" onPress={onCancel}>
              <Text.CtaButton fontColor="$colors-interactionPrimary">Cancel</Text.CtaButton>
            </Button.Unstyled>
            <Button.Primary id="save_caption" eventID="media_edit_save" onPress={onSave}>
              <Text.CtaButton fontColor="$colors-baseWhite">Save</Text.CtaButton>
            </Button.Primary>
          </View.Row>
        </View.Column>
      </View>
    </AboveKeyboard>
  );
}

const styles = ScaledStyleSheet.create({
  panel: { ...shadows.footer, backgroundColor: '$colors-baseWhite' },
});
