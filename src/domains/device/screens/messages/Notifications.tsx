import { useNavigation } from '@react-navigation/native';
import { Fragment, useEffect } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { Shadow } from '@/ui/effects/Shadow';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ItemDivider } from '@/ui/lists/ListItems';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { spaceDefaults } from '@/ui/theme/scales';
import { useMessageList } from '../../data/NotificationProvider';
import { NotificationsListItem } from './NotificationsListItem';

export function Notifications() {
  const text = useText();
  const navigation = useNavigation();
  const { logEvent } = useMetrics();
  const messages = useMessageList();
  useEffect(() => logEvent('NotificationSheetOpen'), [logEvent]);

  return (
    <ScreenContainer>
      <StickyHeader
        title={text('app.notificationcenter.messages')}
        showClose
        navigation={navigation}
      />
      <ScreenScrollContainer
        topPadding={false}
        contentContainerStyle={{ paddingTop: spaceDefaults.l }}
      >
        {messages.length === 0 && (
          <Text type="title" size="l">
            {text('app.notificationcenter.empty')}
          </Text>
        )}
        <Shadow>
          {messages.map((message, index) => (
            <Fragment key={`${message.createdAt} ${message.text}`}>
              {index > 0 && <ItemDivider />}
              <NotificationsListItem
                message={message}
                isFirst={index === 0}
                isLast={index === messages.length - 1}
                onPress={() => navigation.navigate('NotificationDetail', { message })}
              />
            </Fragment>
          ))}
        </Shadow>
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
