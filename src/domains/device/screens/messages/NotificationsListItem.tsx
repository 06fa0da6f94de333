import { View } from 'react-native';
import { useMinute } from '@/core/useMinute';
import { getFromNowString } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { NotificationLabel } from '@/ui/content/NotificationLabel';
import { getPlainText } from '@/ui/text/markup';
import { Text } from '@/ui/text/Text';
import { gradient } from '@/ui/theme/gradient';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { NotificationMessage } from '../../rules/message';

interface Props {
  message: NotificationMessage;
  isFirst: boolean;
  isLast: boolean;
  onPress: () => void;
}

export function NotificationsListItem({ message, isFirst, isLast, onPress }: Props) {
  const { colors, space } = useTheme();
  const words = useText();
  const { title, text, label, createdAt, read } = message;
  useMinute();
  return (
    <TovemaPressable
      testID="notifications-item"
      onPress={onPress}
      style={{
        minHeight: 60 + 2 * space.s,
        gap: space.s / 2,
        padding: space.m,
        backgroundColor: colors.white,
        borderTopLeftRadius: isFirst ? 12 : 0,
        borderTopRightRadius: isFirst ? 12 : 0,
        borderBottomLeftRadius: isLast ? 12 : 0,
        borderBottomRightRadius: isLast ? 12 : 0,
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}>
        {label && <NotificationLabel label={label} />}
        <Text size="s" color="gray" numberOfLines={1} style={{ flex: 1 }}>
          {getFromNowString(createdAt)}
        </Text>
        {!read && (
          <View
            role="img"
            aria-label={words('app.general.unread')}
            style={{
              ...gradient(120, colors.gradientDanger1, colors.gradientDanger2),
              width: 6,
              height: 6,
              borderRadius: 3,
            }}
          />
        )}
      </View>
      {title && (
        <Text bold numberOfLines={2} color={read ? 'gray' : 'black'}>
          {title}
        </Text>
      )}
      <Text color="gray" numberOfLines={1}>
        {getPlainText(text ?? '')}
      </Text>
    </TovemaPressable>
  );
}
