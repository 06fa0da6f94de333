import type { Resolvers } from '../../graphql.ts';
import type { Operations } from '../../schema/park.d.ts';
import { record } from '../../worlds.ts';

export const feedback: Resolvers<Operations> = {
  postFeedback({ request }, { world }) {
    record(world, { event: 'feedback', ...request });
    return { success: true };
  },
};
