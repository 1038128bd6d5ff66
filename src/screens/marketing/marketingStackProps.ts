import { stackProps } from '@/navigation/stackProps';

interface Action {
  type: string;
  payload?: { name?: string; params?: { screen?: string; params?: object } };
}

/** The stack and its first screen share a name. Inside, "Marketing, and on it this screen" means the screen. */
export function toScreenInside(action: Action): Action {
  const { name, params } = action.payload ?? {};
  if (name !== 'Marketing' || !params?.screen) return action;
  return { ...action, payload: { ...action.payload, name: params.screen, params: params.params } };
}

type Router = { getStateForAction(state: object, action: Action, options: object): object | null };

const router = (original: Router): Router => {
  const adapted = (stackProps.UNSTABLE_router as unknown as (original: Router) => Router)(original);
  return {
    getStateForAction: (state, action, options) =>
      adapted.getStateForAction(state, toScreenInside(action), options),
  };
};

export const marketingStackProps = {
  ...stackProps,
  UNSTABLE_router: router as unknown as typeof stackProps.UNSTABLE_router,
};
