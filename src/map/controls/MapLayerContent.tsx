/*
 * Lays out the drawer from option lists: connectivity and public-land options become switches, map
 * styles become a choice of one, and the last list becomes rows leading to the downloads. The
 * thumbnails write to the store themselves, so the drawer holds no selection and only gets
 * callbacks for closing and for the downloads. The sponsor slot mounts on its own, shortly after
 * the rest.
 */
import { useEffect, useState } from 'react';
import { Icon, ScaledStyleSheet, Text, View, ViewportScrollView } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import {
  MAP_CELL_CONFIG,
  MAP_LAND_CONFIG,
  MAP_STYLES_CONFIG,
  type MapLayerOption,
  ORVO_MAP_CONFIG,
} from '@/utils/mapLayerOptions';
import { MapConfigItem } from './MapConfigItem';
import { OrvoMapItem } from './OrvoMapItem';

// The sheet opens first: an ad must not hold it up.
const SPONSOR_DELAY_MS = 5;

/**
 * Passing the id as `mapLayer` makes the item a switch, so several can be on at once. The id has
 * to be a key of the map configuration, as the item uses it to read and write there.
 */
const layerItem = ({ id, name, uri }: MapLayerOption) => (
  <MapConfigItem key={id} mapLayer={id} name={name} uri={uri} />
);
/**
 * Passing the id as `mapStyle` makes the item write the shared `style` key, so choosing one
 * replaces the other.
 */
const styleItem = ({ id, name, uri }: MapLayerOption) => (
  <MapConfigItem key={id} mapStyle={id} name={name} uri={uri} />
);

function Sponsor() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), SPONSOR_DELAY_MS);
    // Closing the drawer before the timer fires cancels it, so no state is set after the unmount.
    return () => clearTimeout(timer);
  }, []);
  return isShown && <MarketingInline screenType="marketingAdSpotSix" isAd onMountAdTracking />;
}

interface Props {
  dismiss(): void;
  /**
   * Called by each row under Your Maps, whatever its id. Closing the drawer is left to this
   * callback, as the rows do not call `dismiss`.
   */
  onOpenDownloads(): void;
}

/** The map-layers drawer: what the map shows, and the way to the downloaded maps. */
export const MapLayerContent = ({ dismiss, onOpenDownloads }: Props) => (
  <ViewportScrollView scrollEnabled={false}>
    <View style={styles.panel}>
      <View style={styles.section}>
        <Text.TitleSmall style={styles.title}>Connectivity Maps</Text.TitleSmall>
        <Sponsor />
        <View style={styles.items}>{MAP_CELL_CONFIG.map(layerItem)}</View>
      </View>
      <View style={styles.section}>
        <Text.TitleSmall style={styles.title}>Map Views</Text.TitleSmall>
        <View style={styles.items}>{MAP_STYLES_CONFIG.map(styleItem)}</View>
      </View>
      <View style={styles.section}>
        <Text.TitleSmall style={styles.title}>Public Land Maps</Text.TitleSmall>
        <Text.BodySmall>
          Find free dispersed camping on Bureau of Land Management and U.S. Forest Service Land
        </Text.BodySmall>
        <View style={styles.items}>{MAP_LAND_CONFIG.map(layerItem)}</View>
      </View>
      <View style={styles.section}>
        <Text.TitleSmall style={styles.title}>Your Maps</Text.TitleSmall>
      </View>
      {ORVO_MAP_CONFIG.map((option) => (
        <OrvoMapItem key={option.id} {...option} onPress={onOpenDownloads} />
      ))}
      <Icon
        icon="close"
        size="mediumSmall"
        tintColor="$colors-interactionPrimary"
        eventID="map_layer_close"
        accessibilityLabel="Close"
        onPress={dismiss}
        containerStyle={styles.close}
      />
    </View>
  </ViewportScrollView>
);

const styles = ScaledStyleSheet.create({
  panel: { backgroundColor: '$colors-baseWhite' },
  section: { paddingHorizontal: '@medium', marginBottom: '@medium', gap: '@base' },
  title: { textAlign: 'left' },
  items: { flexDirection: 'row', gap: '@medium' },
  close: { position: 'absolute', top: 0, right: '@medium' },
});
