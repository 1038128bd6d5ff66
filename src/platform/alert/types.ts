export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system's own dialog, above everything the app draws. */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
