import type { ReactNode } from 'react';
import { ScreenScrollContainer, type ScrollRef } from '../../screen/ScreenScrollContainer';
import { Text } from '../../text/Text';
import { useTheme } from '../../theme/ThemeProvider';

interface Props {
  title?: string;
  children: ReactNode;
  scrollRef?: ScrollRef;
}

/** One page of a form. */
export function StepBody({ title, children, scrollRef }: Props) {
  const { space } = useTheme();
  return (
    <ScreenScrollContainer
      topPadding={false}
      forceBottomInset
      keyboardShouldPersistTaps="handled"
      scrollRef={scrollRef}
      contentContainerStyle={{ gap: space.l, paddingTop: space.xl }}
    >
      {title && (
        <Text type="title" size="l" bold role="heading">
          {title}
        </Text>
      )}
      {children}
    </ScreenScrollContainer>
  );
}
