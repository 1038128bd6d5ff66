import { defineRoutes, noHeader } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The tab. */
    Alerts: object;
    /** The tab's screens as a modal. */
    QuarvelAlerts: object;
    MyQuarvelAlerts: { scrollToTop?: boolean };
    CreateQuarvelAlert: object;
    QuarvelAlertsWizard: object;
  }
}

export const alertRoutes = defineRoutes({
  Alerts: {
    title: 'Scanner',
    link: { initialRouteName: 'MyQuarvelAlerts', screens: { MyQuarvelAlerts: 'alerts/my-alerts' } },
  },
  QuarvelAlerts: { title: 'Scanner', options: noHeader },
  MyQuarvelAlerts: { title: 'Scanner' },
  CreateQuarvelAlert: { title: 'New Alert' },
});
