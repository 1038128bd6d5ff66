import { Icon, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { MapPack } from '@/offline/mapPacksSlice';
import { getProgressLabel } from '../getProgressLabel';
import { OrvoToolsStatusCard, OrvoToolsStatusCardContents } from './OrvoToolsStatusCard';

interface Props {
  mapPack?: MapPack;
  /** Shown while there is no map area yet. */
  subText?: string;
}

const Downloaded = ({ name, totalSize = 0 }: MapPack) => (
  <>
    <Text.Body textAlign="left">{name}</Text.Body>
    <View.Row alignItems="center">
      <Icon icon="check" size="mediumSmall" tintColor="$colors-interactionPrimary" />
      <Text.BodySmall marginLeft="small" fontColor="$colors-baseGray">{`${totalSize} MB`}</Text.BodySmall>
    </View.Row>
  </>
);

function getContents({ mapPack, subText }: Props) {
  if (!mapPack) return { title: 'Your First Map', subtitle: subText };
  if (mapPack.status === 'complete') return { customContents: <Downloaded {...mapPack} /> };
  return { title: mapPack.name, subtitle: getProgressLabel(mapPack) };
}

export function MapDownloadItem({ mapPack, subText }: Props) {
  const { navigate } = useSafeNavigation();
  const open = () => {
    if (mapPack) navigate('OfflineAreaDetails', { mapPackId: mapPack.id });
    else navigate('OfflineAreaSelection');
  };
  return (
    <OrvoToolsStatusCard
      eventID="profile_offline_map_download"
      backgroundColor="$colors-interactionPrimary"
      onPress={open}
      contents={<OrvoToolsStatusCardContents {...getContents({ mapPack, subText })} />}
    />
  );
}
