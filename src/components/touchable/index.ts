export type { EventedTouchableProps } from './EventedTouchableOpacity';
export { EventedTouchableOpacity } from './EventedTouchableOpacity';
export { GestureArea } from './GestureArea';
