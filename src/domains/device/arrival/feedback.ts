import { isAndroid } from '@/platform/build';
import { deviceInfo } from '@/platform/deviceInfo';
import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { park } from '@/services/graphql';

const post = park(`
  mutation postFeedback($request: PostFeedbackRequest!) {
    postFeedback(request: $request) { success }
  }
`);

/**
 * Sends feedback when the phone has noticed a test geofence, so that the test can be followed from
 * elsewhere.
 */
export async function sendTestFeedback() {
  // Android starts the app without a screen, iOS runs it in the background.
  const [platform, origin] = isAndroid ? ['android', 'headless'] : ['ios', 'foreground/background'];
  const answer = await request(endpointUrl('park'), post, {
    request: {
      actionType: 'Geofence check-in test',
      message: `Please ignore this feedback, it is only used for testing ${origin} geofences on ${platform}.`,
      platform,
      osVersion: String(deviceInfo.apiLevel ?? deviceInfo.systemVersion),
    },
  });
  return answer.postFeedback;
}
