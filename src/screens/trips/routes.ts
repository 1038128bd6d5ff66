import { defineRoutes, noHeader } from '@/navigation/routes';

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
    };
    TripWizard: { stepIndex?: number; initialized?: boolean };
    TripSettings: object;
    TripOrganizeStops: object;
    TripRebuildStops: { tripWizardChangeset?: object };
    AddCustomStop: { latitude?: number; longitude?: number };
    EditWaypointNote: { waypoint?: object };
  }
}

export const tripRoutes = defineRoutes({
  TripsTab: {
    title: 'Trips',
    link: {
      initialRouteName: 'Trips',
      screens: {
        Trips: 'trips',
        Lists: { path: 'trips/lists', alias: ['lists'] },
        List: { path: 'trips/lists/:listId', alias: ['lists/:listId'] },
        TripSummaryScreen: 'trips/summary/:tripId',
      },
    },
  },
  Trips: { title: 'Trips', options: noHeader },
  TripsListScreen: { title: 'Trips' },
  TripSummaryScreen: { title: 'Trip' },
  TripWizard: { title: 'Plan a Trip', link: { screens: { TripWizard: 'trips/create' } } },
  TripSettings: { title: 'Trip Settings' },
  TripOrganizeStops: { title: 'Organize Stops' },
  TripRebuildStops: { title: 'Rebuild Stops' },
  AddCustomStop: { title: 'Add a Stop' },
  EditWaypointNote: { title: 'Edit Note', options: noHeader },
});
