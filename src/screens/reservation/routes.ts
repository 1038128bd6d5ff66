import { defineRoutes } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    ReservationWizard: object;
  }
}

export const reservationRoutes = defineRoutes({
  ReservationWizard: { title: 'Reservation' },
});
