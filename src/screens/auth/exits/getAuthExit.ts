import type { AuthActionContextValue } from '../AuthActionContext';
import type { RedirectParams } from './RedirectParams';

/** What the user has just done in the flow. */
export type AuthStep =
  /** Came to the choice screen signed in, as by the browser's way back. */
  | 'choiceSignedIn'
  | 'choiceProvider'
  | 'emailSignIn'
  | 'signInProvider'
  | 'emailJoin'
  | 'confirmation'
  | 'camperType'
  | 'forcedProvider'
  | 'forcedSignIn';

/** Parameters of the sign-in and join routes that decide where they lead. */
export interface AuthRouteParams {
  referralScreen?: string;
  popToTopOnAuth?: boolean;
  firstAppOpenNewUser?: boolean;
  redirectParams?: RedirectParams;
}

export interface AuthSituation {
  flow: Pick<AuthActionContextValue, 'isModal' | 'onlyCheckAuth' | 'entryMethod'>;
  params: AuthRouteParams;
  /** The sign-in gave a user record; without a connection it gives none. */
  hasUser: boolean;
  isNewUser: boolean;
  hasCamperType: boolean;
  /** The gate in front of the protected screen or action lets the user through. */
  isOnboarded: boolean;
}

export type AuthExit =
  | 'stay'
  | 'dismissSheet'
  | 'back'
  | 'popToTop'
  /** Past all screens of the flow, to what lies beneath it. */
  | 'leaveFlow'
  | 'Root'
  | 'AccountConfirmation'
  | 'CamperType'
  | 'ForcedJoin'
  /** To where the sign-in screen's own parameters lead. */
  | 'routeRedirect'
  /** To where the opener of the flow wanted it to lead. */
  | 'flowRedirect';

function afterSignIn({ flow, params, hasUser }: AuthSituation): AuthExit {
  if (flow.entryMethod === 'firstAppOpenCloseSignUpPrompt' || params.firstAppOpenNewUser) return 'Root';
  if (params.popToTopOnAuth) return 'popToTop';
  return params.redirectParams && hasUser ? 'routeRedirect' : 'back';
}

const exits: Record<AuthStep, (situation: AuthSituation) => AuthExit> = {
  choiceSignedIn({ flow, isOnboarded }) {
    if (flow.isModal) return 'dismissSheet';
    return flow.onlyCheckAuth || isOnboarded ? 'back' : 'AccountConfirmation';
  },

  choiceProvider({ flow, isNewUser }) {
    if (flow.onlyCheckAuth) return 'stay';
    if (isNewUser) return flow.isModal ? 'stay' : 'AccountConfirmation';
    if (flow.isModal) return 'dismissSheet';
    if (flow.entryMethod === 'useAuthProtectedCallback' || flow.entryMethod === 'useAuthProtectedRoute')
      return 'stay';
    return flow.entryMethod === 'firstAppOpenCloseSignUpPrompt' ? 'Root' : 'back';
  },

  emailSignIn(situation) {
    const { flow, isOnboarded } = situation;
    if (flow.onlyCheckAuth) return 'stay';
    if (flow.isModal) return 'dismissSheet';
    const isGated =
      flow.entryMethod === 'useAuthProtectedRoute' || flow.entryMethod === 'useAuthProtectedCallback';
    // Whoever joined elsewhere a moment ago would stay shut out without a camper type.
    if (isGated && !isOnboarded) return 'AccountConfirmation';
    if (isGated) return flow.entryMethod === 'useAuthProtectedRoute' ? 'stay' : 'back';
    return afterSignIn(situation);
  },

  signInProvider(situation) {
    const { flow, isNewUser } = situation;
    if (isNewUser) return flow.isModal ? 'stay' : 'AccountConfirmation';
    if (flow.isModal) return 'dismissSheet';
    if (flow.entryMethod === 'useAuthProtectedCallback') return 'back';
    return flow.entryMethod === 'useAuthProtectedRoute' ? 'stay' : afterSignIn(situation);
  },

  emailJoin({ flow, params }) {
    if (flow.onlyCheckAuth || flow.isModal) return 'stay';
    return params.popToTopOnAuth ? 'popToTop' : 'AccountConfirmation';
  },

  confirmation: ({ hasCamperType }) => (hasCamperType ? 'leaveFlow' : 'CamperType'),

  camperType({ flow }) {
    switch (flow.entryMethod) {
      case 'useAuthProtectedRoute':
        return 'stay';
      // The action that waited may show its screen above the flow, and this question has no way back.
      case 'useAuthProtectedCallback':
        return 'leaveFlow';
      case 'firstAppOpenCloseSignUpPrompt':
      case 'firstAppOpenNewUser':
        return 'flowRedirect';
      default:
        return flow.isModal ? 'dismissSheet' : 'leaveFlow';
    }
  },

  forcedProvider({ isNewUser, hasCamperType }) {
    if (isNewUser) return 'ForcedJoin';
    return hasCamperType ? 'stay' : 'CamperType';
  },

  forcedSignIn: ({ hasCamperType }) => (hasCamperType ? 'stay' : 'CamperType'),
};

/** Where the sign-in flow goes after a step has succeeded. */
export const getAuthExit = (step: AuthStep, situation: AuthSituation): AuthExit => exits[step](situation);
