import { Platform } from 'react-native';
import { links } from '@/platform/links';
import { type Destination, getAppleUrl, getGoogleUrl } from '../rules/mapAddresses';

/** Any address of the Google Maps app: the question is only whether it is there. */
const PROBE = 'comgooglemaps://?center=40.765819,-73.975866';

/** Shows the way in the phone's own map app. */
export async function externalNavigateToLocation(destination: Destination) {
  const isIos = Platform.OS === 'ios';
  const hasGoogle = !isIos || (await links.canOpen(PROBE).catch(() => false));
  links.open(hasGoogle ? getGoogleUrl(destination, isIos) : getAppleUrl(destination));
}
