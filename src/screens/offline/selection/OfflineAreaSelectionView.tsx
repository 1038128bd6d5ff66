import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { standardsParser, Text, useComponentDimensions, useInsets, View } from '@/components';
import { BottomAction } from '@/components/form/BottomAction';
import type { RegionFeature } from '@/map/geo/camera';
import type { Bounds } from '@/map/geo/types';
import type { PinCollection } from '@/map/search/getCampgroundGeoJSON';
import { CampgroundShapeSource, Map, OfflineOverlay, Route } from '@/map/view';
import type { MapPack } from '@/offline/mapPacksSlice';
import { useDefaultSettings } from '@/screens/campground/location/useDefaultSettings';
import { FrameMask } from './FrameMask';
import type { FrameOffsets } from './useFrame';

const FIRST_PIN_ZOOM = 5;
const ACTION_HEIGHT = 44;

interface Props {
  download(): unknown;
  cancel(): void;
  geoJson: PinCollection;
  mapPacks: MapPack[];
  offsets: FrameOffsets;
  onLayout(event: LayoutChangeEvent): void;
  onRegionIsChanging(region: RegionFeature): unknown;
  route?: string;
  visibleBounds?: Bounds;
  withinBounds: boolean;
}

export function OfflineAreaSelectionView(props: Props) {
  const { geoJson, mapPacks, offsets, route, visibleBounds, withinBounds } = props;
  const { horizontalOffset, topOffset, bottomOffset } = offsets;
  const { bottom } = useInsets();
  const [{ height: actionHeight }, onActionLayout] = useComponentDimensions();
  const getCamera = () => {
    if (!visibleBounds) return undefined;
    const [ne, sw] = visibleBounds;
    const paddingBottom = bottomOffset + ACTION_HEIGHT + (bottom || standardsParser('medium', true));
    const paddingSides = { paddingLeft: horizontalOffset, paddingRight: horizontalOffset };
    return { bounds: { ne, sw, paddingTop: topOffset, paddingBottom, ...paddingSides } };
  };
  // The map opens at its place: what is downloaded is what it shows.
  const [defaultSettings] = useState(getCamera);
  const { onMapLoaded } = useDefaultSettings(getCamera);
  const margin = standardsParser('mediumLarge');
  return (
    <View.Column flex={1} onLayout={props.onLayout}>
      <Map
        id="offline-area-selection"
        rotateEnabled={false}
        pitchEnabled={false}
        attributionPosition={{ bottom: margin + bottomOffset, right: margin + horizontalOffset }}
        defaultSettings={defaultSettings}
        onDidFinishLoadingMap={onMapLoaded}
        onRegionIsChanging={props.onRegionIsChanging}
      >
        <Route route={route} />
        <CampgroundShapeSource
          geoJson={geoJson}
          minZoomLevel={FIRST_PIN_ZOOM}
          cluster={withinBounds}
          showCampgroundIcons={withinBounds}
        />
        <OfflineOverlay mapPacks={mapPacks} />
      </Map>
      <FrameMask {...offsets} isTooLarge={!withinBounds} />
      <View
        pointerEvents="none"
        style={{
          position: 'absolute',
          bottom: actionHeight + standardsParser('base'),
          left: standardsParser('base'),
          right: standardsParser('base'),
        }}
      >
        <Text.BodySmall textAlign="center" fontColor="$colors-baseWhite">
          {withinBounds
            ? 'Select an area to download details.\nPinch to zoom.'
            : 'Zoom in to select a smaller map. Use multiple maps to cover larger regions.'}
        </Text.BodySmall>
      </View>
      <BottomAction
        screenID="offline_map_download"
        leftText="Cancel"
        leftAction={props.cancel}
        rightText="Download"
        rightAction={withinBounds ? props.download : undefined}
        onLayout={onActionLayout}
      />
    </View.Column>
  );
}
