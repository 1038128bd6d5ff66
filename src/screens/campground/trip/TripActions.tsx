import { Button, Text, useOfflineGuardedCallback, View } from '@/components';
import { returnToTrip } from '@/screens/trips/helpers/returnToTrip';
import { useDeleteWaypointBySubjectPrompt } from '@/screens/trips/hooks/useDeleteWaypointBySubjectPrompt';
import { useReplaceWaypointPrompt } from '@/screens/trips/hooks/useReplaceWaypointPrompt';
import { selectShouldDisableWaypointRemoval } from '@/screens/trips/state/displayedTrip';
import { useAppSelector } from '@/store/react';
import type { PlaceDetails } from '../details/useCampground';

interface Props {
  tripAction?: string;
  campground: PlaceDetails;
}

type Confirm = (action: () => void) => unknown;

const atOnce: Confirm = (action) => action();

/** What the camper's own trip map, which opened the page, is to do with the place. The map does it itself. */
export function TripActions({ tripAction, campground }: Props) {
  const confirmReplacing = useReplaceWaypointPrompt();
  const confirmRemoval = useDeleteWaypointBySubjectPrompt();
  const isRemovalDisabled = useAppSelector(selectShouldDisableWaypointRemoval);

  const actions: Record<string, { label: string; confirm: Confirm; disabled?: boolean }> = {
    add: { label: 'Add to Trip', confirm: atOnce },
    replace: { label: 'Replace Stop', confirm: confirmReplacing },
    remove: { label: 'Remove from Trip', confirm: confirmRemoval, disabled: isRemovalDisabled },
  };
  const name = tripAction === 'add' || tripAction === 'replace' ? tripAction : 'remove';
  const { label, confirm, disabled } = actions[name];

  const press = useOfflineGuardedCallback(
    () => confirm(() => returnToTrip({ tripAction: name, tripActionTarget: campground })),
    {
      audience: { offlineUser: true },
      showGenericOfflineNotice: true,
    },
  );
  return (
    <View.Column marginVertical="mediumLarge">
      <Button.Primary eventID={`trip_waypoint_${name}`} disabled={disabled} onPress={press}>
        <Text.CtaButton fontColor="$colors-baseWhite">{label}</Text.CtaButton>
      </Button.Primary>
    </View.Column>
  );
}
