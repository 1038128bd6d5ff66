import type { MapPack } from '@/offline/mapPacksSlice';
import { type SheetOption, useOptionSheet } from '../useOptionSheet';

type Status = MapPack['status'];

interface Actions {
  onDelete(): void;
  onPause(): unknown;
  onResume(): unknown;
  onEdit(): void;
}

export function getAreaOptions(status: Status | undefined, actions: Actions): SheetOption[] {
  const { onDelete, onPause, onResume, onEdit } = actions;
  const download: Partial<Record<Status, SheetOption>> = {
    inProgress: ['Pause Download', onPause],
    paused: ['Resume Download', onResume],
    pausedDueToConnectivity: ['Resume Download', onResume],
    error: ['Retry Download', onResume],
  };
  const offered = status && download[status];
  return [['Delete', onDelete], ...(offered ? [offered] : []), ['Edit Map Name', onEdit]];
}

/** Opens the sheet of all that can be done with an area. */
export function useAreaActions(status: Status | undefined, actions: Actions) {
  const open = useOptionSheet();
  return () => open({ options: getAreaOptions(status, actions), destructiveButtonIndex: 0 });
}
