import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect } from 'react';
import type { ScrollView } from 'react-native';
import { Button, Icon, Text, useComponentDimensions, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectMapPacks } from '@/offline/mapPacksSlice';
import { UserSectionHeader } from '@/screens/profile/UserSectionHeader';
import { useAppSelector } from '@/store/react';
import { MapDownloadItem } from './MapDownloadItem';

const SHOWN = 3;

interface Props {
  /** The scroll view that holds the section, for showing it when it is asked for. */
  scrollRef: RefObject<ScrollView | null>;
}

/** The first downloaded map areas in the benefits hub. */
export function MapDownloads({ scrollRef }: Props) {
  const { scrollTo } = useRouteParams<'OrvoBenefits'>();
  const { navigate, setParams } = useSafeNavigation();
  const mapPacks = useAppSelector(selectMapPacks);
  const [{ y }, onLayout] = useComponentDimensions();

  useEffect(() => {
    if (scrollTo === 'mapDownloads' && y) scrollRef.current?.scrollTo({ y, animated: true });
  }, [scrollTo, y, scrollRef]);
  // Asked for once: whoever comes back later finds the page where it was left.
  useFocusEffect(
    useCallback(() => {
      if (scrollTo) return () => setParams({ scrollTo: undefined });
    }, [scrollTo, setParams]),
  );

  return (
    <View.Column onLayout={onLayout} paddingHorizontal="mediumLarge">
      <UserSectionHeader
        heading="My Map Downloads"
        {...(mapPacks.length > SHOWN && {
          actionText: `See All ${mapPacks.length}`,
          action: () => navigate('OfflineAreas'),
        })}
      />
      {mapPacks.length === 0 && <MapDownloadItem subText="Tap to Get Started" />}
      {mapPacks.slice(0, SHOWN).map((mapPack) => (
        <MapDownloadItem key={mapPack.id} mapPack={mapPack} />
      ))}
      {mapPacks.length > 0 && (
        <Button.Unstyled eventID="offline_map_download" onPress={() => navigate('OfflineAreaSelection')}>
          <View.Row alignItems="center">
            <Icon icon="plus" size="mediumSmall" tintColor="$colors-interactionPrimary" />
            <Text.CtaAction marginLeft="base" fontColor="$colors-interactionPrimary">
              Download a Map
            </Text.CtaAction>
          </View.Row>
        </Button.Unstyled>
      )}
    </View.Column>
  );
}
