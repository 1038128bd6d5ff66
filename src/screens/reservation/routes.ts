import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    ReservationWizard: object;
    ReservationPricing: object;
    ReservationSuccess: object;
    ReservationSummary: object;
  }
}

export const reservationRoutes = defineRoutes({
  ReservationWizard: {
    title: 'Reservation',
    component: lazyComponent(() => import('./ReservationWizardStack'), 'ReservationWizardStack'),
    options: noHeader,
  },
});
