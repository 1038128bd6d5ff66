import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';
import type { WizardParams } from './wizard/WizardParams';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The tab. */
    Alerts: object;
    /** The tab's screens as a modal, for the wizard. */
    QuarvelAlerts: object;
    MyQuarvelAlerts: { scrollToTop?: boolean };
    CreateQuarvelAlert: WizardParams;
    QuarvelAlertsWizard: WizardParams;
    IndividualScanView: { scanId: string; scanHasBeenModified?: boolean };
    PauseConfirmation: { scanId: string; isActive: boolean; type: string };
    NoScansAvailable: { unavailableType?: 'resume' | 'copy' };
  }
}

const component = lazyComponent(() => import('./QuarvelAlertsStack'), 'QuarvelAlertsStack');

export const alertRoutes = defineRoutes({
  Alerts: {
    title: 'Scanner',
    component,
    link: { initialRouteName: 'MyQuarvelAlerts', screens: { MyQuarvelAlerts: 'alerts/my-alerts' } },
  },
  QuarvelAlerts: { title: 'Scanner', component, options: noHeader },
});
