import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { PIN_CODES } from '@/core/storageKeys';
import { readRecord } from '@/core/storedState';
import { useAuthorizedQuery } from '@/data/authorizedQuery';
import { useGetReservation } from '@/records/reservation';
import { booking } from '@/services/graphql';
import { SecureStorage } from '@/session/secureStorage';
import { useUser } from '@/session/userContext';

const pinCodeQuery = booking(`
  query pinCode($bookingReference: String) { pinCode(bookingReference: $bookingReference) }
`);
const cacheKey = 'getPinCode';

const readCodes = async () =>
  readRecord<Record<string, string>>(await SecureStorage.getItem(PIN_CODES));

async function keepCode(bookingReference: string, code: string) {
  const codes = await readCodes();
  if (codes?.[bookingReference] === code) return;
  await SecureStorage.setItem(PIN_CODES, JSON.stringify({ ...codes, [bookingReference]: code }));
}

/**
 * Loads the access code for facility doors with a keypad. The code is also stored in the keychain,
 * because the phone can be offline at the door.
 */
export function useGetPinCode({ bookingReference }: { bookingReference?: string }) {
  const { token } = useUser();
  const queryClient = useQueryClient();
  const { data: reservation } = useGetReservation({ bookingReference, includeMeta: false });
  const reference = bookingReference || reservation?.bookingReference || undefined;
  const variables = { bookingReference: reference };

  useEffect(() => {
    if (!reference || !token) return;
    const queryKey = [cacheKey, { token, bookingReference: reference }];
    const restore = (codes?: Record<string, string>) =>
      // `updatedAt: 0` marks the stored code as outdated, so that the app also loads the latest
      // one.
      queryClient.setQueryData(queryKey, (known?: string) => known ?? codes?.[reference], {
        updatedAt: 0,
      });
    readCodes().then(restore, () => {});
  }, [queryClient, token, reference]);

  return useAuthorizedQuery({
    clientEndpoint: 'booking',
    cacheKey,
    cacheParams: variables,
    query: pinCodeQuery,
    outputKey: 'pinCode',
    variables,
    options: {
      enabled: Boolean(reference) && reservation?.featuresEnabled?.pinCode !== false,
      meta: { secret: true },
    },
    onNewData: code => void (reference && keepCode(reference, code).catch(() => {})),
  });
}
