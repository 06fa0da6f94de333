import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useAppStoreLink } from '@/core/appVersion';
import { onReconnect } from '@/core/onReconnect';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { PopupContent } from './PopupContent';
import { usePopup } from './PopupProvider';

/** Tells that there is no connection: for loading, or for a change that can't be made. */
export function NoInternet({ kind }: { kind: 'query' | 'mutation' }) {
  const text = useText();
  const { closePopup } = usePopup();
  // What was missing comes by itself then. A change has to be made again, and the guest to know it.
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

/** Tells that this version is too old for what the guest wants to do. */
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
