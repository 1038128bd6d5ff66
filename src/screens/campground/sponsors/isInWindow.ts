export interface WindowRect {
  top: number;
  bottom: number;
  right: number;
}

/** Before its first measurement a view is nowhere. */
export const UNMEASURED: WindowRect = { top: 0, bottom: 0, right: 0 };

/** Whether a view is on the screen with all of its height and its right edge. */
export const isInWindow = ({ top, bottom, right }: WindowRect, frame: { width: number; height: number }) =>
  bottom !== 0 && top >= 0 && bottom <= frame.height && right > 0 && right <= frame.width;
