import { Image, scale, standardsParser, Text, useIsHorizontalTablet, View } from '@/components';
import { Avatar, type AvatarProps } from './Avatar';

interface Props extends Pick<AvatarProps, 'name' | 'size' | 'isOrvo' | 'userId'> {
  avatarUrl?: string | null;
  levelName?: string | null;
  levelImageUrl?: string | null;
}

/** A person's picture and name, with their level where it is known. */
export function UserAvatar({ avatarUrl, levelName, levelImageUrl, ...person }: Props) {
  const maxWidth = scale(useIsHorizontalTablet() ? 8 : 14);
  return (
    <View.Row alignItems="center">
      <Avatar uri={avatarUrl} marginRight="base" {...person} />
      <View.Column flexShrink>
        <Text.Body textAlign="left" marginBottom="small">
          {person.name}
        </Text.Body>
        {levelName && levelImageUrl && (
          <View.Row alignItems="center">
            <Image
              uri={levelImageUrl}
              width={Math.min(standardsParser('mediumSmall'), maxWidth)}
              height={14}
              disableDimensionScaling
              resizeMode="contain"
              marginRight="small"
            />
            <Text.BodyXSmallBold>{levelName}</Text.BodyXSmallBold>
          </View.Row>
        )}
      </View.Column>
    </View.Row>
  );
}
