interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** Shows an alert of the operating system. */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
