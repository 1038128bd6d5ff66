import { format } from 'date-fns/format';
import { ScaledStyleSheet, Text, View } from '@/components';
import { Logo } from '@/navigation/Logo';
import type { Subscription, User } from '@/store/models/resources';
import Avatar from '../../profile/avatar';

function Detail({ value, label }: { value: string; label: string }) {
  return (
    <>
      <Text.TitleSmall textAlign="left" fontColor="$colors-baseWhite" marginBottom="base">
        {value}
      </Text.TitleSmall>
      <Text.BodyBold textAlign="left" fontColor="$colors-baseWhite">
        {label}
      </Text.BodyBold>
    </>
  );
}

export const MembershipCard = ({ user, membership }: { user: User; membership: Subscription }) => (
  <View.Column
    backgroundColor="$colors-baseBrown"
    padding="mediumSmall"
    justifyContent="space-between"
    limitWidthForTablets
    style={styles.card}
  >
    <View.Row justifyContent="flex-end">
      <Avatar uri={user.avatarUrl} size="xLarge" isOrvo disabled />
    </View.Row>
    <View.Column alignItems="flex-start">
      <View.Column marginBottom="base">
        <Logo type="whiteText" />
      </View.Column>
      <Text.Title textAlign="left" fontColor="$colors-baseWhite" marginBottom="medium">
        ORVO Membership Card
      </Text.Title>
      <Text.SubHeader textAlign="left" fontColor="$colors-baseWhite" marginVertical="medium">
        {user.name}
      </Text.SubHeader>
    </View.Column>
    <View.Row justifyContent="space-between">
      <View.Column flex>
        <Detail value={`${user.id}-${membership.id}`} label="MEMBER NUMBER" />
      </View.Column>
      <View.Column>
        <Detail value={format(new Date(membership.expiresOn ?? ''), 'MM/dd/yyyy')} label="EXPIRATION" />
      </View.Column>
    </View.Row>
  </View.Column>
);

const styles = ScaledStyleSheet.create({
  card: { width: '100%', alignSelf: 'center', borderRadius: '20@s', marginBottom: '80@vs' },
});
