import { Dimensions } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** The window drives horizontal sizes, the safe-area frame vertical ones. */
export const windowSize: Size = { width: 0, height: 0 };
export const frameSize: Size = { width: 0, height: 0 };

let changes = 0;

/** A turned device keeps the sizes that it has upright: rows would be too low for their texts, and margins too wide. */
function update(size: Size, { width, height }: Size) {
  const upright = { width: Math.min(width, height), height: Math.max(width, height) };
  if (size.width === upright.width && size.height === upright.height) return;
  Object.assign(size, upright);
  changes++;
}

export const updateStyleSheetDimensions = ({ window }: { window: Size; screen?: Size }) =>
  update(windowSize, window);

export const updateSafeAreaFrame = (frame: Size) => update(frameSize, frame);

/** Works a value out when it is first asked for, and again only once the screen has another size. */
export function oncePerScreenSize<Value>(workOut: () => Value): () => Value {
  let value: Value;
  let known = -1;
  return () => {
    if (known !== changes) {
      value = workOut();
      known = changes;
    }
    return value;
  };
}

updateStyleSheetDimensions({ window: Dimensions.get('window') });
updateSafeAreaFrame(windowSize);
