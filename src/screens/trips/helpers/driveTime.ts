/** Whole hours and minutes of a drive time in minutes; nothing for a trip without one. */
export function useConvertDriveTime(driveTime?: number | null) {
  // 0 counts as no drive time too, and both texts below pass the null on.
  if (!driveTime) return null;
  // Fractions are cut, not rounded: 90.7 gives 1 hour and 30 minutes.
  return { hours: Math.floor(driveTime / 60), minutes: Math.floor(driveTime % 60) };
}

export function useGetDriveTimeString(driveTime?: number | null): string | null {
  const time = useConvertDriveTime(driveTime);
  if (!time) return null;
  const { hours, minutes } = time;
  // Two digits keep the clock form right: 65 gives '1:05 hour', not '1:5 hour'.
  const shownMinutes = String(minutes).padStart(2, '0');
  if (hours === 0) return `${shownMinutes} ${minutes === 1 ? 'minute' : 'minutes'}`;
  return `${hours}:${shownMinutes} ${hours === 1 ? 'hour' : 'hours'}`;
}

export function useGetShortDriveTimeString(driveTime?: number | null): string | null {
  const time = useConvertDriveTime(driveTime);
  if (!time) return null;
  const { hours, minutes } = time;
  // A part that is 0 is left out: 45 gives '45 min' and 813 gives '13 h 33 min'.
  return `${hours ? `${hours} h ` : ''}${minutes ? `${minutes} min` : ''}`;
}
