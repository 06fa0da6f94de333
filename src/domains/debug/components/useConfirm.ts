import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';

/** Returns a function that asks for confirmation before something is deleted. */
export function useConfirm() {
  const text = useText();
  return (title: string, message: string, onPress: () => unknown) =>
    showAlert(title, message, [
      { text: text('app.general.cancel'), style: 'cancel' },
      {
        text: text('app.login.delete.confirmation.positive'),
        style: 'destructive',
        onPress: () => void onPress(),
      },
    ]);
}
