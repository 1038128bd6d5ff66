import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AddToList: { campgroundId?: string; referralScreen?: string };
    List: { listId: string; userId?: string };
    Lists: { forCurrentUser?: boolean; userLists?: object[] };
    EditList: { listId?: string; userId?: string };
    EditListNote: { listId?: string; userId?: string; listItem?: object };
  }
}

export const listRoutes = defineRoutes({
  AddToList: { title: 'Save to List' },
  List: { title: 'List', options: noHeader },
  Lists: { title: 'Lists' },
  EditList: { title: 'Edit List', options: noHeader },
  EditListNote: { title: 'Edit Note', options: noHeader },
});
