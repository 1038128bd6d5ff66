import { type ReactNode, useState } from 'react';
import { Button, Text, View } from '@/components';
import type { PlaceDetails } from '../details/useCampground';
import { CopyActionButton } from './CopyActionButton';
import { DirectionsChooser } from './DirectionsChooser';

interface Position {
  latitude?: number | null;
  longitude?: number | null;
}

/** Hands a position to a navigation app of the user's choice. */
function useDirections({ latitude, longitude }: Position) {
  const [isShown, setIsShown] = useState(false);
  const hideModal = () => setIsShown(false);
  return {
    showModal: () => setIsShown(true),
    hideModal,
    renderModal: () =>
      isShown && (
        <DirectionsChooser
          target={{ latitude: latitude ?? 0, longitude: longitude ?? 0 }}
          onClose={hideModal}
        />
      ),
  };
}

/** To about a meter. */
const formatDegrees = (degrees: number) => Number(Math.abs(degrees).toFixed(5));

/** A position as people write it: without signs, each number with its side of the world. */
function formatCoordinates(latitude: number, longitude: number): [string, string] {
  return [
    `${formatDegrees(latitude)} ${latitude < 0 ? 'S' : 'N'}`,
    `${formatDegrees(longitude)} ${longitude < 0 ? 'W' : 'E'}`,
  ];
}

interface Props {
  campground: PlaceDetails;
  isOnMap: boolean;
}

function Entry({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View.Column gap="base" alignItems="flex-start">
      <Text.TitleXSmallSans textAlign="left" accessibilityRole="header">
        {title}
      </Text.TitleXSmallSans>
      {children}
    </View.Column>
  );
}

/** What one needs to find the place, to read, to copy and to hand to a navigation app. */
export function TravelInformation({ campground, isOnMap }: Props) {
  const { directions, address, latitude, longitude } = campground;
  const { showModal, renderModal } = useDirections({ latitude, longitude });
  return (
    <>
      {directions && (
        <Entry title="DIRECTIONS">
          <Text.Body maxWidth="100%">{directions}</Text.Body>
          <CopyActionButton
            icon="copy"
            textToCopy={directions}
            label="Copy Directions"
            eventID="copy_directions"
          />
        </Entry>
      )}
      {address && (
        <Entry title="ADDRESS">
          <Text.Body maxWidth="100%">{address}</Text.Body>
          <CopyActionButton icon="copy" textToCopy={address} label="Copy Address" eventID="copy_address" />
        </Entry>
      )}
      <Entry title="COORDINATES">
        {latitude && longitude ? (
          <>
            <Text.Body>{formatCoordinates(latitude, longitude).join('\n')}</Text.Body>
            <CopyActionButton
              icon="copy"
              textToCopy={`${latitude},${longitude}`}
              label="Copy Coordinates"
              eventID="copy_coordinates"
            />
          </>
        ) : (
          <Text.Body>Not Available</Text.Body>
        )}
      </Entry>
      <Button.Outline eventID="campground_directions_get" disabled={!isOnMap} onPress={showModal}>
        <Text.CtaButton fontColor="$colors-interactionPrimary">Get Directions</Text.CtaButton>
      </Button.Outline>
      {renderModal()}
    </>
  );
}
