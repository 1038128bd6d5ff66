import { useEffect, useState } from 'react';
import { getUserLists } from '@/actions/fetch';
import {
  Button,
  Footer,
  standardsParser,
  Text,
  useComponentDimensions,
  useFetched,
  View,
} from '@/components';
import { PagedList } from '@/components/list';
import { useModalHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectCurrentUser, selectCurrentUserLists } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { AddToListRow } from './AddToListRow';
import { CreateListPanel } from './CreateListPanel';

/** Puts a campground into the user's lists, each press at once, or makes a new one with it. */
export function AddToListScreen() {
  const { campgroundId } = useRouteParams<'AddToList'>();
  const navigation = useSafeNavigation();
  const lists = useAppSelector(selectCurrentUserLists);
  const { id: userId, listsCount } = useAppSelector(selectCurrentUser) ?? {};
  // Only how it was at the beginning counts: the first list made here has nothing to load.
  const [hasLists] = useState(() => listsCount !== 0);
  const fetched = useFetched(userId && hasLists ? getUserLists(userId) : null);
  const { load } = fetched;
  useEffect(load, [load]);
  const [screen, onLayout] = useComponentDimensions();
  const [footer, onFooterLayout] = useComponentDimensions();
  const [isNaming, setIsNaming] = useState(false);
  const close = () => navigation.goBack();
  useModalHeader({ title: 'Save To My List', rightClose: true, onRightPress: close });

  return (
    <View style={{ flex: 1, overflow: 'hidden' }} onLayout={onLayout}>
      <PagedList
        testID="add_to_list"
        data={lists}
        fetched={fetched}
        failureText="Your lists couldn’t be loaded."
        empty={<Text.Body textAlign="center">You have no lists yet. Create your first one below.</Text.Body>}
        contentContainerStyle={{ paddingBottom: footer.height }}
        extraData={campgroundId}
        renderItem={({ item }) => (
          <AddToListRow list={item} targetCampgroundId={campgroundId} footerHeight={footer.height} />
        )}
      />
      <Footer onLayout={onFooterLayout}>
        <View.Column style={{ gap: standardsParser('mediumSmall') }}>
          <Button.Outline fullWidth eventID="list_create_open" onPress={() => setIsNaming(true)}>
            <Text.CtaButton fontColor="$colors-interactionPrimary">Create New List</Text.CtaButton>
          </Button.Outline>
          <Button.Primary fullWidth eventID="list_add_done" onPress={close}>
            <Text.CtaButton fontColor="$colors-baseWhite">Done</Text.CtaButton>
          </Button.Primary>
        </View.Column>
      </Footer>
      {screen.height > 0 && (
        <CreateListPanel
          screenHeight={screen.height}
          campgroundId={campgroundId}
          isOpen={isNaming}
          setIsOpen={setIsNaming}
        />
      )}
    </View>
  );
}
