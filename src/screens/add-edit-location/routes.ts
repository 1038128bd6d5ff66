/*
 * Registers the routes that lead into adding and editing locations, and declares the params for
 * them and for the steps within their flows. Screens load through `lazyComponent`, which gets a
 * dynamic import and the name of the export to use. A step such as `SelectLocation` gets only its
 * param types here, not a screen.
 */
import { lazyComponent } from '@/components/lazyComponent';
import type { AutocompleteResult } from '@/map/search/types';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { Campground } from '@/store/models/resources';
import type { LocationModel } from './LocationRecord';
import type { LocationMode } from './locationTypeOptions';
import type { EditMode } from './wizard/AddEditWizardContext';

/**
 * An edit can't be opened without its place, and `edit` can't be passed as false.
 */
interface EditParams {
  mode: LocationMode;
  location: LocationModel;
  edit: true;
}

/**
 * Merges into the interface of that module, so these names are typed wherever it is used. It has
 * no effect at run time.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AddEditLocation: object;
    ChooseLocationType: object;
    ReporterType: { mode: LocationMode };
    StartBySearching: { mode: LocationMode };
    AlreadyListed: { mode: LocationMode; alreadyListedCampgroundId: string; name?: string };
    /**
     * Serves both uses: a missing `edit` counts as adding, and `location` is then ignored when the
     * map opens.
     */
    SelectLocation: { mode: LocationMode; edit?: boolean; location?: LocationModel };
    AddDetails: { mode: LocationMode };
    SuggestAnEdit: EditParams;
    Edit: EditParams & { editMode: EditMode };
    Success: { mode: LocationMode; edit?: boolean; editMode?: EditMode };
    UnsavedChanges: { mode?: LocationMode };

    /** The shorter way to add a campground. */
    CampgroundForm: object;
    SelectCampgroundCategory: object;
    CampgroundNameAndLocation: {
      category?: string;
      /** What the drop-pin screen hands back, each used once. */
      address?: AutocompleteResult;
      /**
       * `DropPinScreen` sends true only when the pin ended near the device's position, so never
       * along with an address.
       */
      isUserPosition?: boolean;
    };
    AddCampgroundSuccess: { campground: Campground };

    EditCampground: { campground?: Partial<Campground> };
    DropPin: {
      /**
       * Longitude comes first. Without a centre the pin map gets no opening, and `isUserPosition`
       * has no effect.
       */
      defaultSettings?: { zoomLevel: number; centerCoordinate?: [longitude: number, latitude: number] };
      isUserPosition?: boolean;
      address?: AutocompleteResult;
    };
  }
}

const editCampground = lazyComponent(
  () => import('./edit-campground/EditCampgroundStack'),
  'EditCampgroundStack',
);

export const locationRoutes = defineRoutes({
  AddEditLocation: {
    title: 'Add a Location',
    component: lazyComponent(() => import('./wizard/AddEditLocationWizard'), 'AddEditLocationWizard'),
    modal: { options: { headerShown: true } },
  },
  CampgroundForm: {
    title: 'Add a Campground',
    component: lazyComponent(() => import('./campground-form/CampgroundFormStack'), 'CampgroundFormStack'),
    options: noHeader,
  },
  EditCampground: { title: 'Edit Campground', component: editCampground, options: noHeader },
  DropPin: {
    title: 'Add Location',
    component: lazyComponent(() => import('./map/DropPinContainer'), 'DropPinContainer'),
  },
});
