/*
 * Lists buttons that each open a sheet, a notice, a drawer or a loading overlay. The pairs in
 * choices join a label to its action, and one loop turns them into buttons. Sheets go through
 * useBottomSheet, the drawer through the parent's callback and the overlay through local state.
 */
import { useState } from 'react';
import { Button, LoadingOverlay, Text, useBottomSheet, useOfflineNotice, View } from '@/components';
import { selectAmenitiesSheetToggle } from '@/store/ui/uiSelectors';
import { Section } from './Section';

const body = (lines: number) => (
  <View.Column padding="mediumLarge" gap="medium">
    {Array.from({ length: lines }, (_, index) => (
      <Text.Body key={index}>Line {index + 1} of the sheet</Text.Body>
    ))}
  </View.Column>
);

export function SheetSection({ openDrawer }: { openDrawer(): void }) {
  const sheet = useBottomSheet();
  const { showOfflineNotice } = useOfflineNotice();
  const [isLoading, setIsLoading] = useState(false);

  const load = () => {
    setIsLoading(true);
    // The overlay goes away by itself after two seconds, since no button clears the flag.
    setTimeout(() => setIsLoading(false), 2000);
  };
  // Labels must differ, because each one is also its button's key and the end of its id.
  const choices: [string, () => void][] = [
    ['Plain sheet', () => sheet.show({ content: () => body(4) })],
    ['Long sheet with backdrop', () => sheet.show({ content: () => body(40), backdrop: true })],
    [
      'Sheet with title and toggle',
      () =>
        sheet.show({
          title: 'Amenities',
          content: () => body(6),
          backdrop: true,
          toggleSelector: selectAmenitiesSheetToggle,
          // A fixed count, where the sheet in HandPlacedFields reads its count from the store.
          countSelector: () => 3,
        }),
    ],
    ['Offline notice', () => showOfflineNotice(true)],
    ['Draggable drawer', openDrawer],
    ['Loading overlay', load],
  ];
  return (
    <Section title="Sheets and overlays">
      {choices.map(([label, onPress]) => (
        <Button.Outline key={label} id={`gallery_${label}`} fullWidth onPress={onPress}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">{label}</Text.CtaButton>
        </Button.Outline>
      ))}
      <LoadingOverlay isLoading={isLoading} />
    </Section>
  );
}
