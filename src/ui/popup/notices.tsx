import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useAppStoreLink } from '@/core/appVersion';
import { onReconnect } from '@/core/onReconnect';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { PopupContent } from './PopupContent';
import { usePopup } from './PopupProvider';

/** Explains that the phone is offline, either for a failed query or for a mutation. */
export function NoInternet({ kind }: { kind: 'query' | 'mutation' }) {
  const text = useText();
  const { closePopup } = usePopup();
  // Closes the popup about a query when the phone is online again, because queries reload
  // automatically. The popup about a mutation stays open, because the guest has to send the
  // mutation again.
  useEffect(() => (kind === 'query' ? onReconnect(closePopup) : undefined), [kind, closePopup]);
  return (
    <PopupContent
      symbol="attention"
      title={text(
        kind === 'query' ? 'app.noInternet.query.title' : 'app.noInternet.mutation.title',
      )}
      text={text(kind === 'query' ? 'app.noInternet.query.text' : 'app.noInternet.mutation.text')}
      ctaText={text('app.general.understood')}
      closeOnCTA
    />
  );
}

/** Explains that this version of the app is too old for an action. */
function UpdateRequired() {
  const text = useText();
  const storeLink = useAppStoreLink();
  return (
    <PopupContent
      symbol="attention"
      title={text('app.deprecated.title')}
      text={text('app.deprecated.description')}
      ctaText={text(Platform.OS === 'ios' ? 'app.deprecated.ios' : 'app.deprecated.android')}
      onCTA={() => links.open(storeLink)}
      closeOnCTA
      showClose
    />
  );
}

export const usePopupContentErrorQuery = () => <NoInternet kind="query" />;
export const usePopupContentErrorMutation = () => <NoInternet kind="mutation" />;
export const usePopupContentAppDeprecated = () => <UpdateRequired />;
