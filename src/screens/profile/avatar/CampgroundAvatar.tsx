import { Text, View } from '@/components';
import { Avatar } from './Avatar';

interface Props {
  photoUrl?: string | null;
  campgroundName?: string | null;
  operatorName?: string | null;
}

/** A place's round picture with its name, and who runs it. */
export const CampgroundAvatar = ({ photoUrl, campgroundName, operatorName }: Props) => (
  <View.Row alignItems="center">
    <Avatar disabled uri={photoUrl} size="xLarge" marginRight="base" />
    <View.Column flex justifyContent={operatorName ? 'flex-start' : 'center'}>
      {operatorName && <Text.BodySmall textAlign="left">{operatorName}</Text.BodySmall>}
      <Text.BodySmall textAlign="left">{campgroundName}</Text.BodySmall>
    </View.Column>
  </View.Row>
);
