/** Everything that opens the sign-in flow loads it from here, so that its code is one chunk. */
export { SheetFlow } from '../sheet/SheetFlow';
export { AuthActionsNavigator } from './AuthActionsNavigator';
export { AuthActionsScreen } from './AuthActionsScreen';
