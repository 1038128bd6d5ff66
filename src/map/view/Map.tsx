import { useDriveTimeMapEffects } from '../driveTime/useDriveTimeMapEffects';
import { CenteringGrid } from '../layers/CenteringGrid';
import { Isochrone } from '../layers/Isochrone';
import { BaseMap, type BaseMapProps } from './BaseMap';

/** Maps that one searches on. Others draw a drive time, but neither load it nor follow it. */
const SEARCH_MAPS = ['search', 'trip'];

export interface MapProps extends Omit<BaseMapProps, 'cover'> {
  showCenteringGrid?: boolean;
}

function DriveTimeEffects() {
  useDriveTimeMapEffects();
  return null;
}

/** Every map of the app: it shows how far the drive time of its search reaches. */
export const Map = ({ children, showCenteringGrid, ...baseProps }: MapProps) => (
  <BaseMap {...baseProps} cover={showCenteringGrid && <CenteringGrid />}>
    {SEARCH_MAPS.includes(baseProps.id ?? '') && <DriveTimeEffects />}
    {children}
    <Isochrone />
  </BaseMap>
);
