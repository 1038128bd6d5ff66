import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Button, Handle, readableColumn, ScaledStyleSheet, Text, View } from '@/components';
import { Backdrop } from '@/components/bottomSheet/Backdrop';
import { ModalSheet } from '@/components/bottomSheet/ModalSheet';
import { useSheetOnDemand } from '@/components/bottomSheet/useSheetOnDemand';
import { PreviewText } from '@/components/previewText/PreviewText';
import { MarketingInline } from '@/marketing/MarketingInline';

type Description = string | null | undefined;

export interface DescriptionDrawerHandle {
  open(aiDescription: Description, description: Description, campgroundName: string, type?: string): void;
}

const snapPoints = ['90%'];

/** The whole of what is written about a place. */
export function DescriptionDrawer({ ref }: { ref: Ref<DescriptionDrawerHandle> }) {
  const { isWanted, sheetRef, present, dismiss } = useSheetOnDemand();
  const [texts, setTexts] = useState<{ aiDescription?: Description; description?: Description }>({});
  useImperativeHandle(
    ref,
    () => ({
      open(aiDescription, description) {
        setTexts({ aiDescription, description });
        present();
      },
    }),
    [present],
  );
  if (!isWanted) return null;
  const { aiDescription, description } = texts;
  return (
    <ModalSheet ref={sheetRef} snapPoints={snapPoints} backdropComponent={Backdrop} handleComponent={Handle}>
      <View.Row justifyContent="flex-end" style={styles.bar}>
        <Button.Close eventID="description_bottom_sheet_close_button" onPress={dismiss} />
      </View.Row>
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {aiDescription ? (
          <View.Column marginBottom={description ? 'large' : 'none'}>
            <MarketingInline screenType="marketingAdSpotNineteen" isAd onMountAdTracking />
            <PreviewText body={aiDescription} />
          </View.Column>
        ) : null}
        {description ? (
          <>
            <Text.SubHeader textAlign="left" accessibilityRole="header">
              Description
            </Text.SubHeader>
            <PreviewText body={description} />
          </>
        ) : null}
      </BottomSheetScrollView>
    </ModalSheet>
  );
}

const styles = ScaledStyleSheet.create({
  bar: { height: '@large' },
  content: { ...readableColumn, paddingHorizontal: '@medium', paddingBottom: '@large' },
});
