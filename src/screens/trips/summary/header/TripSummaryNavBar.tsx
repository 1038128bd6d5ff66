import { memo } from 'react';
import { Icon, Text } from '@/components';
import { NavContainer } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

interface Props {
  tripName?: string | null;
  setIsShowingOptionsMenu(): void;
}

export const TripSummaryNavBar = memo(function TripSummaryNavBar({
  tripName,
  setIsShowingOptionsMenu,
}: Props) {
  const { goBack } = useSafeNavigation();
  return (
    <NavContainer>
      <NavContainer.NavButtonContainer>
        <Icon icon="chevronLeft" size="medium" accessibilityLabel="Back" onPress={() => goBack()} />
      </NavContainer.NavButtonContainer>
      <NavContainer.NavTextContainer>
        <Text.TitleSmall numberOfLines={1} ellipsizeMode="tail" style={{ maxWidth: 250 }}>
          {tripName}
        </Text.TitleSmall>
      </NavContainer.NavTextContainer>
      <NavContainer.NavButtonContainer right>
        <Icon icon="more" size="medium" accessibilityLabel="Trip Options" onPress={setIsShowingOptionsMenu} />
      </NavContainer.NavButtonContainer>
    </NavContainer>
  );
});
