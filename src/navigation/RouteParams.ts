/**
 * The parameters of each route by its name. Every family of screens adds its own in its `routes.ts`:
 * `declare module '@/navigation/RouteParams' { interface RouteParams { Name: { id: string } } }`
 */
export interface RouteParams {
  /** The tab bar. */
  Root: object;
  /** The modal stack. */
  NativeStack: object;
  Select: {
    /** The key under which the result is returned. */
    id: string;
    title?: string;
    /** The key of the route that asked. */
    fromKey: string;
    options: Record<string, unknown>[];
    keyAccessor: string;
    labelAccessor: string;
  };
}

export type RouteName = keyof RouteParams;

/** A navigator takes the screen inside it and what that screen is given. */
type ScreenInside = {
  [Name in RouteName]: { screen: Name; params?: ParamsFor<Name>; initial?: boolean };
}[RouteName];

/** What going to a route takes: its own parameters, or a screen of the navigator behind it. */
export type ParamsFor<Name extends RouteName> =
  (RouteParams[Name] & { screen?: undefined }) | (Partial<RouteParams[Name]> & ScreenInside);

/** Parameters may be left out where none is required. */
export type RouteArguments<Name extends RouteName> = object extends RouteParams[Name]
  ? [params?: ParamsFor<Name>]
  : [params: ParamsFor<Name>];
