import type { ComponentType } from 'react';
import { EventedTouchableOpacity, Text, useBottomSheet, View } from '@/components';
import { BottomSheetForm } from '@/components/form/BottomSheetForm';
import { useBottomSheetForm } from '@/components/form/useBottomSheetForm';

export interface SettingsRowProps {
  header: string;
  /** What is set now. */
  label?: string;
  Editor: ComponentType;
  sheetTitle: string;
}

/** A group of settings, edited in a sheet. */
export function SettingsRow({ header, label, Editor, sheetTitle }: SettingsRowProps) {
  const { show } = useBottomSheet();
  const [values, apply] = useBottomSheetForm();
  const edit = () =>
    show({
      title: sheetTitle,
      backdrop: true,
      contentContainsScrollView: true,
      content: (contentHeight, onContentLayout) => (
        <BottomSheetForm
          id="trip_settings"
          changeset={values}
          onSubmit={apply}
          contentHeight={contentHeight}
          onContentLayout={onContentLayout}
        >
          <Editor />
        </BottomSheetForm>
      ),
    });
  return (
    <EventedTouchableOpacity eventID={`trip_settings_${header}_option`} onPress={edit}>
      <View.Column paddingVertical="medium">
        <Text.Body textAlign="left">{header}</Text.Body>
        {label && (
          <Text.BodySmall textAlign="left" fontColor="$colors-baseGray">
            {label}
          </Text.BodySmall>
        )}
      </View.Column>
      <View.Divider />
    </EventedTouchableOpacity>
  );
}
