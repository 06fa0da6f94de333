import { type ReactNode, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScreenScrollContainer } from '../../screen/ScreenScrollContainer';
import { useFieldAboveBar } from '../../screen/useFieldAboveBar';
import { Text } from '../../text/Text';
import { useReadFirst } from '../../text/useReadFirst';
import { useTheme } from '../../theme/ThemeProvider';

interface Props {
  title?: string;
  children: ReactNode;
}

/** Shows the title and the scrolling content of a step of a reservation form. */
export function StepBody({ title, children }: Props) {
  const { space } = useTheme();
  const scroller = useRef<ScrollViewInstance>(null);
  const onFocus = useFieldAboveBar(scroller);
  const heading = useReadFirst();
  return (
    <ScreenScrollContainer
      topPadding={false}
      forceBottomInset
      keyboardShouldPersistTaps="handled"
      scrollRef={scroller}
      onFocus={onFocus}
      contentContainerStyle={{ gap: space.l, paddingTop: space.xl }}
    >
      {title && (
        <Text ref={heading} type="title" size="l" bold role="heading">
          {title}
        </Text>
      )}
      {children}
    </ScreenScrollContainer>
  );
}
