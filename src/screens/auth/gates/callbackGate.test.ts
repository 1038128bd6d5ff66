import { decideCall, type GateEvent, type GateMemory, type GateSituation } from './callbackGate';

type Args = [id: string];
const call: GateEvent<Args> = { type: 'call', args: ['7'] };
const resume: GateEvent<Args> = { type: 'resume' };
const forget: GateEvent<Args> = { type: 'forget' };
const signedOut = { isAllowed: false };
const elsewhere = { routeName: 'SignIn' };

type Step = [event: GateEvent<Args>, situation: Partial<GateSituation>, result?: 'opens' | 'runs'];

test.each<[story: string, options: Partial<GateSituation>, steps: Step[]]>([
  [
    'a user who may goes on at once, and once',
    {},
    [
      [call, {}, 'runs'],
      [call, {}],
      [resume, {}],
    ],
  ],
  [
    'a second visit may go on again',
    {},
    [
      [call, {}, 'runs'],
      [forget, {}],
      [call, {}, 'runs'],
    ],
  ],
  [
    'an action that resets goes on each time',
    { resetAfterRun: true },
    [
      [call, {}, 'runs'],
      [call, {}, 'runs'],
    ],
  ],
  [
    'two taps open the flow once, and the call goes on after sign-in',
    {},
    [
      [call, signedOut, 'opens'],
      [call, signedOut],
      [resume, signedOut],
      [resume, {}, 'runs'],
      [resume, {}],
    ],
  ],
  [
    'a call abandoned at sign-in stays forgotten, and can be made anew',
    {},
    [
      [call, signedOut, 'opens'],
      [forget, signedOut],
      [resume, {}],
      [call, {}, 'runs'],
    ],
  ],
  [
    'a call of another route waits',
    {},
    [
      [call, signedOut, 'opens'],
      [resume, elsewhere],
      [resume, {}, 'runs'],
    ],
  ],
  [
    'no call goes on by itself unasked',
    { resumeAfterAuth: false },
    [
      [call, signedOut, 'opens'],
      [resume, {}],
    ],
  ],
  [
    'without an action nothing counts as done',
    {},
    [
      [call, { hasAction: false }],
      [call, {}, 'runs'],
    ],
  ],
])('%s', (_, options, steps) => {
  let memory: GateMemory<Args> = {};
  for (const [event, situation, result] of steps) {
    const usual = { isAllowed: true, hasAction: true, routeName: 'Trips', resumeAfterAuth: true };
    const decision = decideCall(memory, event, { ...usual, ...options, ...situation });
    memory = decision.memory;
    expect([decision.opensFlow, decision.run]).toEqual([
      result === 'opens' ? true : undefined,
      result === 'runs' ? ['7'] : undefined,
    ]);
  }
});
