import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { Icon, Text, useInsets, View } from '@/components';
import { readableColumn } from '@/components/theme';
import { openURL } from '@/services/urls';
import { useIsCurrentUser } from '../../review/useIsCurrentUser';
import Avatar from '../avatar';
import { useUser } from '../useUser';
import { getUsersRegion } from './getUsersRegion';
import { getSocialLinks } from './socialLinks';

interface Props {
  canGoBack?: boolean;
  navigation: { goBack(): void };
}

function Joined({ createdAt }: { createdAt?: string | null }) {
  const date = new Date(createdAt ?? Number.NaN);
  if (!isValid(date)) return null;
  return <Text.BodySmall textAlign="left">{`Joined ${format(date, 'MMMM yyyy')}`}</Text.BodySmall>;
}

/** Who the profile is about. It stands in the place of the navigation header. */
export function UserHeader({ canGoBack = false, navigation }: Props) {
  const user = useUser();
  const isOwn = useIsCurrentUser(user.id);
  const { header } = useInsets();
  const region = getUsersRegion(user);
  const links = getSocialLinks(user);
  return (
    <View.Column backgroundColor="$colors-baseWhite">
      {canGoBack ? (
        <View.Row
          alignItems="flex-end"
          paddingHorizontal="mediumLarge"
          paddingBottom="medium"
          style={{ height: header }}
        >
          <Icon
            icon="chevronLeft"
            eventID="exit_user_profile"
            accessibilityLabel="Back"
            onPress={() => navigation.goBack()}
          />
        </View.Row>
      ) : (
        <View.Column paddingTop="largeXLarge" />
      )}
      <View.Row
        justifyContent="space-between"
        gap="medium"
        paddingHorizontal="mediumLarge"
        paddingBottom="medium"
        style={readableColumn}
      >
        <View.Column flex gap="small">
          <Text.Title textAlign="left" numberOfLines={2} accessibilityRole="header">
            {user.name}
          </Text.Title>
          {region !== '' && (
            <Text.BodySmall textAlign="left" numberOfLines={2}>
              {region}
            </Text.BodySmall>
          )}
          <Joined createdAt={user.createdAt} />
          {links.length > 0 && (
            <View.Row gap="mediumLarge" marginTop="small">
              {links.map(({ icon, eventID, label, url }) => (
                <Icon
                  key={icon}
                  icon={icon}
                  tintColor="$colors-black"
                  eventID={eventID}
                  accessibilityLabel={label}
                  hitSlop={linkHitSlop}
                  onPress={() => openURL(url)}
                />
              ))}
            </View.Row>
          )}
        </View.Column>
        {user.id && <Avatar disabled uri={user.avatarUrl} size="xLarge" isOrvo={user.orvo} />}
      </View.Row>
      {user.id && !isOwn && <View.Divider />}
    </View.Column>
  );
}

// Wider ones would lie over each other.
const linkHitSlop = { top: 12, bottom: 12, left: 12, right: 12 };
