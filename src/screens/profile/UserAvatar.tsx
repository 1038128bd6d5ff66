import { Image, scale, Text, useIsHorizontalTablet, View } from '@/components';
import { standardsParser } from '@/components/theme';
import { AvatarLink, type AvatarLinkProps } from './AvatarLink';

interface Props extends Omit<AvatarLinkProps, 'uri'> {
  avatarUrl?: string | null;
  levelName?: string | null;
  levelImageUrl?: string | null;
}

/** A person's picture and name, with their level where it is known. */
export function UserAvatar({ avatarUrl, levelName, levelImageUrl, ...person }: Props) {
  const maxWidth = scale(useIsHorizontalTablet() ? 8 : 14);
  return (
    <View.Row alignItems="center" gap="base">
      <AvatarLink uri={avatarUrl} {...person} />
      <View.Column flexShrink gap="small">
        <Text.Body textAlign="left">{person.name}</Text.Body>
        {levelName && levelImageUrl && (
          <View.Row alignItems="center" gap="small">
            <Image
              uri={levelImageUrl}
              width={Math.min(standardsParser('mediumSmall'), maxWidth)}
              height={14}
              disableDimensionScaling
              resizeMode="contain"
            />
            <Text.BodyXSmallBold>{levelName}</Text.BodyXSmallBold>
          </View.Row>
        )}
      </View.Column>
    </View.Row>
  );
}
