interface NavigationStep {
  method?: 'navigate' | 'replace' | 'push';
  routeName: string;
  routeParams?: object;
}

/** Opens a feature of the app, on top of the screen named. */
export interface FlagRedirect {
  type: 'flag';
  flag: string;
  fromScreen?: string;
  params?: { campground?: { id: string; type: string }; selectedDates?: unknown };
}

interface NavigationRedirect extends NavigationStep {
  type?: 'navigation';
  nextNavigation?: NavigationStep;
}

/** Where the opener of the sign-in flow wants it to lead. */
export type RedirectParams = FlagRedirect | NavigationRedirect;
