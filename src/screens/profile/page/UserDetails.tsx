/*
 * Puts the user's name, region, joining month and social links beside the avatar. It takes no
 * props and reads the user itself, so both the header and the scrolling page can place it as it
 * is. Parts without data are left out one by one.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { Icon, readableColumn, Text, View } from '@/components';
import { openURL } from '@/services/urls';
import Avatar from '../avatar';
import { useUser } from '../useUser';
import { getUsersRegion } from './getUsersRegion';
import { getSocialLinks } from './socialLinks';

function Joined({ createdAt }: { createdAt?: string | null }) {
  // NaN makes an invalid date on purpose. A null passed straight to Date would count as 0 and read
  // "Joined January 1970".
  const date = new Date(createdAt ?? Number.NaN);
  // This has to come before format, which throws on an invalid date.
  if (!isValid(date)) return null;
  return <Text.BodySmall textAlign="left">{`Joined ${format(date, 'MMMM yyyy')}`}</Text.BodySmall>;
}

/** Name, region, links and picture of the user. */
export function UserDetails() {
  const user = useUser();
  // Absence is an empty string here, not undefined, hence the comparison in the markup below.
  const region = getUsersRegion(user);
  // The icon serves as the key in the row, so no two links may share one.
  const links = getSocialLinks(user);
  return (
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
  );
}

// Wider ones would lie over each other.
const linkHitSlop = { top: 12, bottom: 12, left: 12, right: 12 };
