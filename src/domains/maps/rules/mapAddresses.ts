/**
 * Destination of a route. The address determines the destination only if the coordinates are
 * missing.
 */
export interface Destination {
  latitude?: number | null;
  longitude?: number | null;
  name?: string | null;
  street?: string | null;
  streetNumber?: string | null;
  city?: string | null;
  country?: string | null;
}

function partsOf({ latitude, longitude, name, ...place }: Destination) {
  const { street, streetNumber, city, country } = place;
  return {
    coordinates: latitude && longitude ? `${latitude},${longitude}` : '',
    address: encodeURIComponent([street, streetNumber, city, country].filter(Boolean).join(' ')),
    // Encodes the name, because older iPhones encode the whole URL again if it contains a space. The
    // address would then be encoded twice.
    name: encodeURIComponent(name ?? ''),
  };
}

export function getGoogleUrl(destination: Destination, isIos: boolean) {
  const { coordinates, address, name } = partsOf(destination);
  const base = isIos ? 'https://www.google.com/maps/' : 'https://maps.google.com/';
  if (!coordinates) return `${base}?q=${address}`;
  const named = isIos ? `${name}@${coordinates}` : `${coordinates}(${name})`;
  return `${base}?q=${name ? named : coordinates}${address && `(${address})`}`;
}

export function getAppleUrl(destination: Destination) {
  const { coordinates, address, name } = partsOf(destination);
  return `maps://?q=${coordinates ? `${name && `${name}@`}${coordinates}` : address}`;
}
