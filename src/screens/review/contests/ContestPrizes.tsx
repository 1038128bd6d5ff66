import { Spinner, Text, View } from '@/components';
import { Select } from '@/components/form/fields/Select';
import { useAppSelector } from '@/store/react';
import { states } from '@/utils/usStates';
import { selectActiveContest, selectContestIdBySelectedStateId } from '../contestSelectors';
import { Band } from './Band';
import { ContestGrandPrizeImage } from './ContestGrandPrizeImage';

export interface ContestPrizesProps {
  isLoading: boolean;
  selectedStateId?: string;
  onStateSelected(id: string): void;
}

/** What can be won in the picked state. */
export function ContestPrizes({ isLoading, selectedStateId, onStateSelected }: ContestPrizesProps) {
  const contest = useAppSelector(selectActiveContest);
  const name = contest?.name ?? '';
  const regions = contest?.regions ?? [];
  const hasContest = Boolean(useAppSelector(selectContestIdBySelectedStateId));
  if (isLoading)
    return (
      <Band color="$colors-baseNeutral">
        <Spinner size="large" color="$colors-baseGrayLight" />
      </Band>
    );
  return (
    <Band color="$colors-baseNeutral">
      <Text.SubHeader accessibilityRole="header">
        {hasContest ? `${name} Region Contest` : 'Find your Region to View Prizes & Leaders'}
      </Text.SubHeader>
      {hasContest && regions.length > 0 && <Text.Body textAlign="center">{regions.join(', ')}</Text.Body>}
      <View.Column alignSelf="stretch">
        <Select
          id="select_contests_state"
          eventID="select_contests_state"
          label="State"
          headerTitle="Select State"
          placeholder="Your State"
          options={states}
          labelAccessor="name"
          keyAccessor="id"
          rightIcon="chevronDown"
          value={selectedStateId}
          onSelect={onStateSelected}
        />
      </View.Column>
      {hasContest && (
        <>
          <Text.TitleSmall marginTop="medium">{`${name} Grand Prize`}</Text.TitleSmall>
          <ContestGrandPrizeImage />
          <Text.TitleSmall marginTop="medium">Nine Runners-Up Win</Text.TitleSmall>
          <Text.Body textAlign="center">
            A six-month membership to The Quarvel Orvo and a $25 gift card to REI.
          </Text.Body>
        </>
      )}
    </Band>
  );
}
