import { useNavigation } from '@react-navigation/native';
import { Fragment, useEffect } from 'react';
import { useMetrics } from '@/app/analytics/metrics';
import { Shadow } from '@/app/components/effects/Shadow';
import { StickyHeader } from '@/app/components/headers/StickyHeader';
import { ItemDivider } from '@/app/components/lists/ListItems';
import { ScreenContainer } from '@/app/components/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/app/components/screen/ScreenScrollContainer';
import { Text } from '@/app/components/text/Text';
import { spaceDefaults } from '@/app/components/theme/scales';
import { useText } from '@/app/i18n/texts';
import { useMessageList } from '../../data/messages';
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
