import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AddEditLocation: { mode?: 'add' | 'edit'; location?: object };
    SuggestAnEdit: { mode?: string; location?: object; edit?: boolean };
    CampgroundForm: object;
    EditCampground: object;
    DropPin: {
      defaultSettings?: { zoomLevel: number; centerCoordinate: [longitude: number, latitude: number] };
      isUserPosition?: boolean;
      address?: string;
    };
  }
}

export const locationRoutes = defineRoutes({
  AddEditLocation: { title: 'Add a Location', modal: { options: { headerShown: true } } },
  CampgroundForm: { title: 'Add a Campground' },
  EditCampground: { title: 'Edit Campground', options: noHeader },
  DropPin: { title: 'Drop a Pin' },
});
