import { useQueryClient } from '@tanstack/react-query';
import { View } from 'react-native';
import { navigateAsync } from '@/core/navigation';
import { needsSignIn } from '@/data/failures';
import { retryNow } from '@/data/queryClient';
import { useText } from '@/i18n/texts';
import { useUser } from '@/session/userContext';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';

interface Props {
  /** Failed query. The app also retries it automatically. */
  query: {
    refetch(): Promise<unknown>;
    isFetching: boolean;
    /**
     * Number of failed attempts so far. After a failure, the retry button is enabled even if
     * `isFetching` is true, because the app may only be waiting for the next attempt.
     */
    failureCount?: number;
    error?: unknown;
  };
}

/**
 * Shows an error with a retry button instead of the content, so that a failure doesn't look like an
 * empty list.
 */
export function LoadingFailed({ query }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const queryClient = useQueryClient();
  const { isAuthorized } = useUser();
  const isRefused = needsSignIn(query.error, isAuthorized);
  const isTrying = query.isFetching && !query.failureCount;
  const tryAgain = () => {
    if (isRefused) return void navigateAsync('ReAuthenticate');
    if (query.isFetching) return retryNow(queryClient);
    void query.refetch();
  };
  return (
    <View style={{ alignItems: 'center', gap: space.l, marginVertical: space.xl }}>
      <Text color="dark" center aria-live="polite">
        {text(isRefused ? 'app.login.reAuthenticate.expired.text' : 'app.general.loadingFailed')}
      </Text>
      <Button
        testID="load-again"
        disabled={isTrying}
        onPress={tryAgain}
        style={{ paddingHorizontal: space.xl, backgroundColor: colors.secondary }}
      >
        {isTrying ? (
          <Button.ActivityIndicator />
        ) : (
          <Button.Text color="white">
            {text(isRefused ? 'app.login.title' : 'app.login.retry')}
          </Button.Text>
        )}
      </Button>
    </View>
  );
}
