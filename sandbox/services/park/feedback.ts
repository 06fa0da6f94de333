import type { Resolvers } from '../../graphql.ts';
import { record } from '../../worlds.ts';

export const feedback: Resolvers = {
  postFeedback({ request }: { request: Record<string, unknown> }, { world }) {
    record(world, { event: 'feedback', ...request });
    return { success: true };
  },
};
