import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { JoinedList, JoinedListItem } from '@/store/models/selectors';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** Without a campground one only makes lists. */
    AddToList: { campgroundId?: string; referralScreen?: string };
    List: {
      listId: string;
      userId?: string;
      /** From the note editor. A record, so that no address shows the note. */
      editedItem?: { id: string; note: string | null };
    };
    Lists: {
      forCurrentUser?: boolean;
      /** Another user's lists, as their profile shows them. */
      userLists?: JoinedList[];
      userId?: string;
      userName?: string;
    };
    EditList: { listId?: string; userId?: string };
    EditListNote: { listId?: string; userId?: string; listItem?: Pick<JoinedListItem, 'id' | 'note'> };
  }
}

export const listRoutes = defineRoutes({
  AddToList: {
    title: 'Save To My List',
    component: lazyComponent(() => import('./add/AddToListRoute'), 'AddToListRoute'),
  },
  List: {
    title: 'List',
    component: lazyComponent(() => import('./list/ListStack'), 'ListStack'),
    options: noHeader,
  },
  Lists: { title: 'Lists', component: lazyComponent(() => import('./ListsScreen'), 'ListsScreen') },
  EditList: {
    title: 'Edit List',
    component: lazyComponent(() => import('./edit/EditListStack'), 'EditListStack'),
    options: noHeader,
  },
  EditListNote: {
    title: 'Edit Note',
    component: lazyComponent(() => import('./note/EditListNoteStack'), 'EditListNoteStack'),
    options: noHeader,
  },
});
