export interface AlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
  isPreferred?: boolean;
  onPress?: () => void;
}

/** Shows the system's alert dialog. Without buttons it has a single "OK". */
export type ShowAlert = (title: string, message: string, buttons?: AlertButton[]) => void;
