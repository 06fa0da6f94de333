interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** Shows an alert. Without `buttons`, the alert has a single button that closes it. */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
