import { useState } from 'react';
import { DirectionsChooser } from './DirectionsChooser';

interface Position {
  latitude?: number | null;
  longitude?: number | null;
}

/** Hands a position to a navigation app of the user's choice. */
export function useDirections({ latitude, longitude }: Position) {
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
