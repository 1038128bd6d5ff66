export { stateIdsByName, states, statesById } from '@/utils/usStates';
export * from './bounds';
export * from './camera';
export * from './geometry';
export * from './positions';
export type * from './types';
