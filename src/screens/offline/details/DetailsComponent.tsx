import { BaseInput, Button, Icon, type IconKey, ScrollView, Text, View } from '@/components';
import type { PinCollection } from '@/map/search/getCampgroundGeoJSON';
import type { MapPack } from '@/offline/mapPacksSlice';
import { AreaMap } from './AreaMap';
import { StatusRow } from './StatusRow';

interface ActionProps {
  icon: IconKey;
  label: string;
  eventID: string;
  onPress(): void;
}

const Action = ({ icon, label, eventID, onPress }: ActionProps) => (
  <>
    <Button.Unstyled eventID={eventID} onPress={onPress}>
      <View.Row alignItems="center" paddingHorizontal="mediumLarge" paddingVertical="base">
        <Icon icon={icon} size="medium" />
        <Text.Body marginLeft="mediumSmall">{label}</Text.Body>
      </View.Row>
    </Button.Unstyled>
    <View.Divider />
  </>
);

interface Props {
  mapPack: Partial<MapPack>;
  name: string;
  geoJson: PinCollection;
  isEditing: boolean;
  onChangeName(name: string): void;
  onSave(): void;
  onResume(): unknown;
  onViewOnMap(): void;
  onDelete(): void;
}

export function DetailsComponent({
  mapPack,
  name,
  geoJson,
  isEditing,
  onChangeName,
  onSave,
  onResume,
  onViewOnMap,
  onDelete,
}: Props) {
  return (
    <ScrollView topInset="header" bottomInset="bottom" keyboardShouldPersistTaps="handled">
      {isEditing && (
        <>
          <View.Column paddingHorizontal="mediumLarge" paddingVertical="medium">
            <BaseInput.Boxed
              id="name"
              label="Title"
              placeholder="My Map Name"
              value={name}
              autoFocus
              autoCapitalize="words"
              returnKeyType="done"
              onChangeText={onChangeName}
              onSubmitEditing={onSave}
            />
          </View.Column>
          <View.Divider />
        </>
      )}
      <AreaMap mapPack={mapPack} geoJson={geoJson} onPress={onViewOnMap} />
      <View.Divider />
      <StatusRow mapPack={mapPack} onResume={onResume} />
      <View.Divider />
      <Action icon="map" label="View on Map" eventID="offline_map_view" onPress={onViewOnMap} />
      <Action icon="trashCan" label="Delete Map" eventID="offline_map_delete" onPress={onDelete} />
    </ScrollView>
  );
}
