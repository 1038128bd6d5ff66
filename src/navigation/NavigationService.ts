import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

type Container = NavigationContainerRef<ParamListBase>;
type ContainerListener = Parameters<Container['addListener']>[1];
type ResetState = Parameters<typeof CommonActions.reset>[0];

/** Moves between screens from code outside them. Requests made before the container is ready are dropped. */
class Service {
  private container?: Container;

  private get ready() {
    return this.container?.getRootState() ? this.container : undefined;
  }

  setContainer(container: Container) {
    this.container = container;
  }

  navigate(name: string, params?: object) {
    this.ready?.dispatch(CommonActions.navigate(name, params));
  }

  dispatch(action: NavigationAction) {
    this.ready?.dispatch(action);
  }

  push(name: string, params?: object) {
    this.ready?.dispatch(StackActions.push(name, params));
  }

  replace(name: string, params?: object) {
    this.ready?.dispatch(StackActions.replace(name, params));
  }

  navigateAndReset(state: ResetState) {
    this.ready?.dispatch(CommonActions.reset(state));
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
