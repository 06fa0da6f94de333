import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useHasUnreadMessages } from '@/domains/device';
import { useText } from '@/i18n/texts';
import { RoundIconButton, type RoundIconButtonHandle } from '@/ui/buttons/RoundIconButton';
import { useHat } from '@/ui/theme/festivities';
import { useHeaderEdges } from './headerEdges';

const BELL_DELAY_MS = 2500;

/** Shows the button that opens the message centre. Its bell swings if there are unread messages. */
export function Bell() {
  const text = useText();
  const { navigate } = useNavigation();
  const { side, top } = useHeaderEdges();
  const hat = useHat();
  const hasUnread = useHasUnreadMessages();
  const isFocused = useIsFocused();
  const bell = useRef<RoundIconButtonHandle>(null);

  useEffect(() => {
    if (!hasUnread || !isFocused) return;
    const timer = setTimeout(() => bell.current?.clingBell(), BELL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasUnread, isFocused]);

  const label = text('app.notificationcenter.messages');
  return (
    <RoundIconButton
      ref={bell}
      testID="notifications"
      aria-label={hasUnread ? `${label}, ${text('app.general.unread')}` : label}
      icon={hat === '-birthday' ? 'notification-birthday' : `notification-inactive${hat}`}
      showBadge={hasUnread}
      onPress={() => navigate('Notifications')}
      style={{ position: 'absolute', top, right: side }}
    />
  );
}
