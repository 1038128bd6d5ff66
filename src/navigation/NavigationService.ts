import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { RouteArguments, RouteName } from './RouteParams';

type Container = NavigationContainerRef<ParamListBase>;
type ContainerListener = Parameters<Container['addListener']>[1];
type ResetState = Parameters<typeof CommonActions.reset>[0];

/** Moves between screens from code outside them. Requests made before the container is ready are dropped. */
class Service {
  private container?: Container;
  isResetting = false;

  private get ready() {
    return this.container?.getRootState() ? this.container : undefined;
  }

  setContainer(container: Container) {
    this.container = container;
  }

  navigate<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    this.ready?.dispatch(CommonActions.navigate(name, params));
  }

  dispatch(action: NavigationAction) {
    this.ready?.dispatch(action);
  }

  push<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    this.ready?.dispatch(StackActions.push(name, params));
  }

  replace<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) {
    this.ready?.dispatch(StackActions.replace(name, params));
  }

  /** Closes every other screen, also those that ask before they are left. */
  navigateAndReset(state: ResetState) {
    this.isResetting = true;
    try {
      this.ready?.dispatch(CommonActions.reset(state));
    } finally {
      this.isResetting = false;
    }
  }

  goBack() {
    return this.container?.goBack();
  }

  getCurrentRoute() {
    return this.container?.getCurrentRoute();
  }

  getState() {
    return this.container?.getRootState();
  }

  getParent() {
    return this.container?.getParent();
  }

  setParams(params: object) {
    return this.container?.dispatch(CommonActions.setParams(params));
  }

  addListener(event: string, callback: (...args: never[]) => void): () => void {
    return this.container?.addListener(event as 'state', callback as ContainerListener) ?? (() => {});
  }

  removeListener(event: string, callback: (...args: never[]) => void) {
    return this.container?.removeListener(event as 'state', callback as ContainerListener);
  }

  canGoBack() {
    return this.container?.canGoBack() ?? false;
  }

  isFocused() {
    return this.container?.isFocused() ?? false;
  }
}

export const NavigationService = new Service();
