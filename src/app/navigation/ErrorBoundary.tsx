import { useQueryClient } from '@tanstack/react-query';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { replaceResponses } from '@/data/queryClient';
import { splash } from '@/platform/splash';
import { EmptyScreen } from '@/ui/EmptyScreen';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

interface Props {
  children: ReactNode;
  /**
   * Closes the screen that can't be rendered. Without this function, the guest sees a retry button
   * instead of a close button.
   */
  leave?: () => void;
}

interface CatcherProps extends Props {
  report(error: unknown, stackTrace: string): void;
  /** Refetches or deletes the cached responses that may have caused the error. */
  reload(): Promise<void>;
}

class Catcher extends Component<CatcherProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.props.report(error, componentStack ?? '');
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    const { leave, reload } = this.props;
    const close = () => {
      void reload();
      leave?.();
    };
    const retry = async () => {
      await reload();
      this.setState({ hasFailed: false });
    };
    return (
      // The error boundary around the whole app is outside the app's theme provider, so the error
      // screen needs its own.
      <ThemeProvider>
        <EmptyScreen
          title="app.general.oopsTitle"
          text="app.general.oopsMessage"
          illustration="hand"
          button={
            leave
              ? { label: 'app.general.close', onPress: close }
              : { label: 'app.login.retry', onPress: retry }
          }
        />
      </ThemeProvider>
    );
  }
}

/** Shows an error screen instead of children that can't be rendered, and reports the error. */
export function ErrorBoundary(props: Props) {
  const { logEvent, logCrash } = useMetrics();
  const queryClient = useQueryClient();
  const report = (error: unknown, stackTrace: string) => {
    const message = error instanceof Error ? error.message : String(error);
    splash.hide();
    logEvent('RenderError', { error: message, stackTrace });
    logCrash(error, 'RenderError');
  };
  return <Catcher {...props} report={report} reload={() => replaceResponses(queryClient)} />;
}
