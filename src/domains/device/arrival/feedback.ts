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
 * Reports to the operator that the phone has entered or left a test geofence, so that testers don't
 * have to look at the phone.
 */
export async function sendTestFeedback() {
  // Texts for the report. Android handles geofence events without a screen ("headless"). On iOS,
  // the app is in the foreground or in the background.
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
