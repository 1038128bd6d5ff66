import type { LayoutChangeEvent } from 'react-native';
import { Button, Footer, Text } from '@/components';
import { useAppSelector } from '@/store/react';
import { selectTripIsUpdating } from '../state/tripUISelectors';

interface Props {
  onPress(): void;
  onLayout(event: LayoutChangeEvent): void;
}

export const UpdateTripFooter = ({ onPress, onLayout }: Props) => (
  <Footer onLayout={onLayout}>
    <Button.Primary
      fullWidth
      id="update-organize-trip"
      eventID="update-organize-trip"
      loading={useAppSelector(selectTripIsUpdating)}
      onPress={onPress}
    >
      <Text.CtaButton fontColor="$colors-baseWhite">Update My Trip</Text.CtaButton>
    </Button.Primary>
  </Footer>
);
