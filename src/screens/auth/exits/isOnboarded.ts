import { isNewUser } from '@/actions/session/isNewUser';

interface Onboarding {
  camperType?: unknown;
  createdAt?: string | null;
}

/** An empty list counts: the question was answered. */
export const hasCamperType = (user?: Onboarding | null) => Boolean(user?.camperType);

/** Whether the gates let a signed-in user through. Only who has just joined must first say how they camp. */
export const isOnboarded = (user?: Onboarding | null, bypassOnboardingRequirement?: boolean) =>
  hasCamperType(user) || !isNewUser(user) || Boolean(bypassOnboardingRequirement);
