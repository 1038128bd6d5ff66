import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ToggleButton } from './ToggleButton';

export interface ToggleDetailsProps {
  id: string;
  title?: string;
  /** The title while the details show. */
  titleExpanded?: string;
  renderDetails(): ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows more above itself when asked to. */
export function ToggleDetails({
  id,
  title = 'View Details',
  titleExpanded = title,
  renderDetails,
  containerStyle,
}: ToggleDetailsProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      {isOpen && renderDetails()}
      <ToggleButton
        id={id}
        title={isOpen ? titleExpanded : title}
        isShowingDetails={isOpen}
        active={isOpen}
        toggleDetails={() => setIsOpen(!isOpen)}
        containerStyle={containerStyle}
      />
    </>
  );
}
