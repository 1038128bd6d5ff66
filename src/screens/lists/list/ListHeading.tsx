import type { LayoutChangeEvent } from 'react-native';
import { Icon, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useList } from '../ListScreenContext';

interface Props {
  /** Unknown while the first items are on their way. */
  count?: number;
  isOwner: boolean;
  onTitleLayout(event: LayoutChangeEvent): void;
}

/** Stands above the rows: what the list is called and how much is in it. */
export function ListHeading({ count, isOwner, onTitleLayout }: Props) {
  const { id: listId, title, description, authorId } = useList();
  const navigation = useSafeNavigation();
  const edit = () =>
    navigation.navigate('NativeStack', {
      screen: 'EditList',
      params: { listId, userId: authorId ?? undefined },
    });
  return (
    <View.Column paddingTop="mediumLarge" paddingHorizontal="mediumLarge" gap="base">
      <View.Row justifyContent="space-between" alignItems="center" gap="medium" onLayout={onTitleLayout}>
        <Text.SubHeader textAlign="left" flexShrink>
          {title}
        </Text.SubHeader>
        {isOwner && (
          <Icon
            icon="edit"
            size="mediumSmall"
            eventID="list_edit"
            accessibilityLabel="Edit List"
            onPress={edit}
          />
        )}
      </View.Row>
      {description ? <Text.BodySmall textAlign="left">{description}</Text.BodySmall> : null}
      {count !== undefined && (
        <Text.BodySmallSemiBold textAlign="left">
          {`${count} ${count === 1 ? 'CAMPGROUND' : 'CAMPGROUNDS'}`}
        </Text.BodySmallSemiBold>
      )}
    </View.Column>
  );
}
