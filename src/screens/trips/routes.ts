import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { TripEdit, TripStop } from './types';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    TripsTab: object;
    /** The tab's screens behind another tab, and the first of them. */
    Trips: { userId?: string };
    TripsListScreen: object;
    TripSummaryScreen: {
      tripId?: string;
      /** What to do with the target when the screen comes to the front: "add", "replace" or "remove". */
      tripAction?: string;
      tripActionTarget?: object;
      /** Greets a trip that has just been built. */
      isNewTrip?: boolean;
      result?: object;
    };
    TripWizard: { stepIndex?: number; initialized?: boolean };
    TripSettings: object;
    TripOrganizeStops: object;
    /** With changed settings, which are saved first. */
    TripRebuildStops: { tripWizardChangeset?: TripEdit };
    AddCustomStop: { latitude?: number; longitude?: number };
    EditWaypointNote: { waypoint?: TripStop };
  }
}

const trips = lazyComponent(() => import('./tab/TripsScreenStack'), 'TripsScreenStack');

export const tripRoutes = defineRoutes({
  TripsTab: {
    title: 'Trips',
    component: trips,
    link: {
      initialRouteName: 'Trips',
      screens: {
        Trips: 'trips',
        Lists: { path: 'trips/lists', alias: ['lists'] },
        List: { path: 'trips/lists/:listId', alias: ['lists/:listId'] },
        TripsListScreen: 'trips/all',
        TripSummaryScreen: 'trips/summary/:tripId',
      },
    },
  },
  Trips: { title: 'Trips', component: trips, options: noHeader },
  TripsListScreen: {
    title: 'Trips',
    component: lazyComponent(() => import('./tab/TripsListScreen'), 'TripsListScreen'),
  },
  TripSummaryScreen: {
    title: 'Trip',
    component: lazyComponent(() => import('./summary/TripSummaryScreen'), 'TripSummaryScreen'),
    options: noHeader,
  },
  TripWizard: {
    title: 'Plan a Trip',
    component: lazyComponent(() => import('./wizard/TripWizardStack'), 'TripWizardStack'),
    // After a reload nothing is left of the earlier steps.
    link: {
      screens: {
        TripWizard: {
          path: 'trips/create',
          parse: { stepIndex: () => undefined, initialized: () => undefined },
        },
      },
    },
  },
  TripSettings: {
    title: 'Trip Settings',
    component: lazyComponent(() => import('./settings/TripSettingsStack'), 'TripSettingsStack'),
  },
  TripOrganizeStops: {
    title: 'Organize Stops',
    component: lazyComponent(() => import('./organize/TripOrganizeStopsScreen'), 'TripOrganizeStopsScreen'),
  },
  TripRebuildStops: {
    title: 'Lock Stops',
    component: lazyComponent(() => import('./organize/TripRebuildStopsScreen'), 'TripRebuildStopsScreen'),
  },
  AddCustomStop: {
    title: 'Add a Stop',
    component: lazyComponent(() => import('./customStop/AddCustomStop'), 'AddCustomStop'),
  },
  EditWaypointNote: {
    title: 'Edit Note',
    component: lazyComponent(() => import('./note/EditWaypointNoteStack'), 'EditWaypointNoteStack'),
    options: noHeader,
  },
});
