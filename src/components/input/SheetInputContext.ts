import { type ComponentType, createContext, type Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export type PlatformInput = ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;

/** The sheet kit's own text input, for all fields in a sheet: it keeps the sheet above a phone's keyboard. */
export const SheetInputContext = createContext<PlatformInput | undefined>(undefined);
