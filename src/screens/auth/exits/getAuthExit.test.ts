import { type AuthExit, type AuthSituation, type AuthStep, getAuthExit } from './getAuthExit';

const redirectParams = { routeName: 'Trips' };
const sheet = { isModal: true };
const routeGate = { entryMethod: 'useAuthProtectedRoute' } as const;
const callbackGate = { entryMethod: 'useAuthProtectedCallback' } as const;
const firstOpenClose = { entryMethod: 'firstAppOpenCloseSignUpPrompt' } as const;
const firstOpenNew = { entryMethod: 'firstAppOpenNewUser' } as const;
const onlyCheckAuth = { onlyCheckAuth: true };
const newcomer = { isNewUser: true, hasCamperType: false, isOnboarded: false };

type Case = [AuthStep, AuthSituation['flow'], Partial<Omit<AuthSituation, 'flow'>>, expected: AuthExit];

test.each<Case>([
  ['choiceSignedIn', callbackGate, {}, 'back'],
  ['choiceSignedIn', callbackGate, newcomer, 'AccountConfirmation'],
  ['choiceSignedIn', onlyCheckAuth, newcomer, 'back'],
  ['choiceSignedIn', sheet, {}, 'dismissSheet'],

  ['choiceProvider', {}, {}, 'back'],
  ['choiceProvider', onlyCheckAuth, {}, 'stay'],
  ['choiceProvider', sheet, {}, 'dismissSheet'],
  ['choiceProvider', routeGate, {}, 'stay'],
  ['choiceProvider', callbackGate, {}, 'stay'],
  ['choiceProvider', firstOpenClose, {}, 'Root'],
  ['choiceProvider', {}, newcomer, 'AccountConfirmation'],
  ['choiceProvider', routeGate, newcomer, 'AccountConfirmation'],
  ['choiceProvider', onlyCheckAuth, newcomer, 'stay'],
  ['choiceProvider', sheet, newcomer, 'stay'],

  ['emailSignIn', {}, {}, 'back'],
  ['emailSignIn', onlyCheckAuth, newcomer, 'stay'],
  ['emailSignIn', sheet, { params: { popToTopOnAuth: true } }, 'dismissSheet'],
  ['emailSignIn', routeGate, {}, 'stay'],
  ['emailSignIn', callbackGate, {}, 'back'],
  ['emailSignIn', routeGate, newcomer, 'AccountConfirmation'],
  ['emailSignIn', callbackGate, newcomer, 'AccountConfirmation'],
  ['emailSignIn', {}, newcomer, 'back'],
  ['emailSignIn', firstOpenClose, { params: { popToTopOnAuth: true } }, 'Root'],
  ['emailSignIn', {}, { params: { firstAppOpenNewUser: true } }, 'Root'],
  ['emailSignIn', {}, { params: { popToTopOnAuth: true, redirectParams } }, 'popToTop'],
  ['emailSignIn', {}, { params: { redirectParams } }, 'routeRedirect'],
  ['emailSignIn', {}, { params: { redirectParams }, hasUser: false }, 'back'],

  ['signInProvider', {}, { params: { redirectParams } }, 'routeRedirect'],
  ['signInProvider', onlyCheckAuth, {}, 'back'],
  ['signInProvider', sheet, {}, 'dismissSheet'],
  ['signInProvider', routeGate, {}, 'stay'],
  ['signInProvider', callbackGate, {}, 'back'],
  ['signInProvider', {}, newcomer, 'AccountConfirmation'],
  ['signInProvider', sheet, newcomer, 'stay'],

  ['emailJoin', {}, newcomer, 'AccountConfirmation'],
  ['emailJoin', routeGate, newcomer, 'AccountConfirmation'],
  ['emailJoin', {}, { params: { popToTopOnAuth: true } }, 'popToTop'],
  ['emailJoin', onlyCheckAuth, newcomer, 'stay'],
  ['emailJoin', sheet, { params: { popToTopOnAuth: true } }, 'stay'],

  ['confirmation', {}, newcomer, 'CamperType'],
  ['confirmation', {}, {}, 'leaveFlow'],

  ['camperType', {}, {}, 'leaveFlow'],
  ['camperType', routeGate, {}, 'stay'],
  ['camperType', callbackGate, {}, 'leaveFlow'],
  ['camperType', firstOpenClose, {}, 'flowRedirect'],
  ['camperType', firstOpenNew, {}, 'flowRedirect'],
  ['camperType', sheet, {}, 'dismissSheet'],

  ['forcedProvider', {}, newcomer, 'ForcedJoin'],
  ['forcedProvider', {}, { hasCamperType: false }, 'CamperType'],
  ['forcedProvider', {}, {}, 'stay'],
  ['forcedSignIn', {}, newcomer, 'CamperType'],
  ['forcedSignIn', {}, {}, 'stay'],
])('%s %j %j leads to %s', (step, flow, situation, expected) => {
  const camper = { params: {}, hasUser: true, isNewUser: false, hasCamperType: true, isOnboarded: true };
  expect(getAuthExit(step, { flow, ...camper, ...situation })).toBe(expected);
});
