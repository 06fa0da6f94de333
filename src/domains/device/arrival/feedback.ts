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

/** Lets somebody who tries a test region out see from afar that the phone has noticed it. */
export async function sendTestFeedback() {
  // Android wakes the app without a screen, an iPhone in the background.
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
