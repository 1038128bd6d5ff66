import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { selectCurrentUser, selectCurrentUserSubscriptions } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { UserSectionHeader } from '../../profile/UserSectionHeader';
import { getIsSimplifiedHub } from '../hub/getIsSimplifiedHub';
import { MembershipCard } from './MembershipCard';

/** The newest membership that has not run out, as of the last time the screen came to the front. */
function useMembership() {
  const subscriptions = useAppSelector(selectCurrentUserSubscriptions);
  const [now, setNow] = useState(Date.now);
  useFocusEffect(useCallback(() => setNow(Date.now()), []));
  return subscriptions?.find(({ expiresOn }) => Date.parse(expiresOn ?? '') > now);
}

function MembershipSection() {
  const user = useAppSelector(selectCurrentUser);
  const membership = useMembership();
  if (!user || !membership) return null;
  const Note = getIsSimplifiedHub() ? Text.BodySmallSemiBold : Text.Body;
  return (
    <View.Column paddingHorizontal="mediumLarge">
      <UserSectionHeader heading="Membership Card" includeOrvoPill />
      <Note textAlign="left" fontColor="$colors-baseBrown" marginBottom="mediumLarge">
        Show this card to a participating campground to verify your ORVO membership and get a discount.
      </Note>
      <MembershipCard user={user} membership={membership} />
    </View.Column>
  );
}

function MembershipScreen() {
  useAnimatedHeader({ title: 'ORVO Membership Card', leftBack: true });
  return (
    <ScrollView topInset="header" bottomInset="bottom">
      <MembershipSection />
    </ScrollView>
  );
}

/** What a member shows at a campground to get the discount: a section of the hub, and a screen of its own. */
export const OrvoMembershipCard = ({ isEmbedded = false }: { isEmbedded?: boolean }) =>
  isEmbedded ? <MembershipSection /> : <MembershipScreen />;
