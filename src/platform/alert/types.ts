interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The platform's own alert. */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
