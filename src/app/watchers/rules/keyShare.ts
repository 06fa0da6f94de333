import type { RootRoutes } from '@/app/core/routes';

type KeyShare = RootRoutes['KeyShareAccept'];

/** Why a shared key can't be accepted. */
type KeyShareRefusal = 'unreadable' | 'alreadyPresent' | 'expired';

/** Reads the nine fields of a key-share link and checks what this phone can know. `now` in seconds. */
export function readKeyShare(
  payload: string | null,
  activeReferences: (string | null | undefined)[],
  now: number,
): KeyShare | KeyShareRefusal {
  const fields = payload?.split('||') ?? [];
  if (fields.length !== 9) return 'unreadable';
  const [firstName = '', middleName = '', lastName = '', bookingReference = ''] = fields;
  const [activationCode = '', expiry = '', mainTenantFirstName = ''] = fields.slice(4);
  if (activeReferences.includes(bookingReference)) return 'alreadyPresent';
  // An empty text reads as 0, which is long ago and just as little a time.
  if (!expiry.trim() || Number.isNaN(Number(expiry))) return 'unreadable';
  if (Number(expiry) < now) return 'expired';
  return {
    firstName,
    middleName,
    lastName,
    bookingReference,
    activationCode,
    expiry: Number(expiry),
    mainTenantFirstName,
    arrivalDate: Number(fields[7]),
    departureDate: Number(fields[8]),
  };
}
