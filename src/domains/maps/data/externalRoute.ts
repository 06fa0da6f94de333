import { Platform } from 'react-native';
import { links } from '@/platform/links';
import { type Destination, getAppleUrl, getGoogleUrl } from '../rules/mapAddresses';

/** Example URL for checking whether the Google Maps app is installed. */
const PROBE = 'comgooglemaps://?center=40.765819,-73.975866';

/** Opens the route in the phone's map app. */
export async function externalNavigateToLocation(destination: Destination) {
  const isIos = Platform.OS === 'ios';
  const hasGoogle = !isIos || (await links.canOpen(PROBE).catch(() => false));
  links.open(hasGoogle ? getGoogleUrl(destination, isIos) : getAppleUrl(destination));
}
