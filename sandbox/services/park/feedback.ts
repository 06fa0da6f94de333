import { ClientBug, type Resolvers } from '../../graphql.ts';
import type { Operations } from '../../schema/park.d.ts';
import { record } from '../../worlds.ts';

export const feedback: Resolvers<Operations> = {
  postFeedback({ request }, { world }) {
    const { isLoggedIn, guestType } = request;
    const isNobody = guestType === 'not_logged_in';
    if (isLoggedIn ? isNobody : /book/.test(guestType ?? '')) {
      throw new ClientBug(`guestType "${guestType}" while isLoggedIn is ${isLoggedIn}`);
    }
    record(world, { event: 'feedback', ...request });
    return { success: true };
  },
};
