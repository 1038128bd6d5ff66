/** The call that opened the sign-in flow, and whether it has been made since. */
export interface GateMemory<Args> {
  routeName?: string;
  args?: Args;
  /** The flow has been opened for it. */
  isPending?: boolean;
  hasRun?: boolean;
}

export type GateEvent<Args> =
  | { type: 'call'; args: Args }
  /** Something changed that may let the remembered call through. */
  | { type: 'resume' }
  /** The user is back without having signed in, or begins something else. */
  | { type: 'forget' };

export interface GateSituation {
  isAllowed: boolean;
  hasAction: boolean;
  routeName?: string;
  resumeAfterAuth?: boolean;
  resetAfterRun?: boolean;
}

interface Decision<Args> {
  memory: GateMemory<Args>;
  /** Arguments to run the action with. */
  run?: Args;
  opensFlow?: boolean;
}

/** What a guarded action does at a call and in the time after it. */
export function decideCall<Args>(
  memory: GateMemory<Args>,
  event: GateEvent<Args>,
  { isAllowed, hasAction, routeName, resumeAfterAuth, resetAfterRun }: GateSituation,
): Decision<Args> {
  if (event.type === 'forget') return { memory: {} };
  const isResumable = resumeAfterAuth && memory.routeName === routeName;
  const args = event.type === 'call' ? event.args : isResumable ? memory.args : undefined;
  if (!args) return { memory };

  if (!isAllowed) {
    if (memory.isPending) return { memory };
    return { memory: { ...memory, isPending: true, routeName, args }, opensFlow: true };
  }
  if (!hasAction || memory.hasRun) return { memory };
  return { memory: resetAfterRun ? {} : { ...memory, hasRun: true }, run: args };
}
