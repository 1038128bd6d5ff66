/*
 * Renders one sentence whose underlined end names the start location or asks for one, and serves
 * as the link for choosing it.
 */
import { Text } from '@/components/text';
import type { SpacingName } from '@/components/theme';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

export interface DriveTimeCopyProps {
  /**
   * Decides alone whether `originName` is shown; while false, the prompt stands there even if a
   * name is given.
   */
  hasDriveTimeLocation: boolean;
  originName?: string;
  /** Chooses another start location. */
  onLocationPress(): unknown;
  marginBottom?: SpacingName;
}

/** Says what the drive time is measured from. */
export function DriveTimeCopy({
  hasDriveTimeLocation,
  originName,
  onLocationPress,
  marginBottom,
}: DriveTimeCopyProps) {
  // Offline the link turns grey and loses its press handler, so no other start location can be
  // chosen from here.
  const isOffline = useAppSelector(selectIsOffline);
  return (
    <Text.Body textAlign="left" alignSelf="flex-start" marginBottom={marginBottom}>
      Find camping within a driving distance
      {hasDriveTimeLocation && ' from '}
      <Text.Body
        fontColor={isOffline ? '$colors-baseGray' : undefined}
        onPress={isOffline ? undefined : onLocationPress}
        style={{ textDecorationLine: 'underline' }}
      >
        {hasDriveTimeLocation ? originName : ' Enter a Start Location.'}
      </Text.Body>
    </Text.Body>
  );
}
