import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

export interface RefreshControlProps extends Pick<ViewProps, 'style'> {
  refreshing: boolean;
  onRefresh(): void;
  /** How far down the ring comes out: as high as what lies over the top of the list. */
  progressViewOffset?: number;
  tintColor?: string;
  /** The scroll view gives itself as the child. */
  children?: ReactElement;
}
