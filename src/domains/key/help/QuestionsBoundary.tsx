import { Component, type ErrorInfo, type ReactNode } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { Text } from '@/ui/text/Text';

interface CatcherProps {
  children: ReactNode;
  instead: ReactNode;
  report: (error: unknown, info: ErrorInfo) => void;
}

class Catcher extends Component<CatcherProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch(error: unknown, info: ErrorInfo) {
    this.props.report(error, info);
  }
  override render() {
    return this.state.hasFailed ? this.props.instead : this.props.children;
  }
}

/**
 * Shows a short text instead of the common questions if they can't be rendered. The rest of the
 * screen stays visible.
 */
export function QuestionsBoundary({ children }: { children: ReactNode }) {
  const text = useText();
  const { logEvent } = useMetrics();
  return (
    <Catcher
      report={(error, { componentStack }) =>
        logEvent('RenderError', { error: String(error), stackTrace: componentStack ?? '' })
      }
      instead={
        <Text type="title" size="l">
          {text('app.key.activeKeyActions.instructions.keyInstructions.faq.error')}
        </Text>
      }
    >
      {children}
    </Catcher>
  );
}
