import type { MessageId } from '..';

/** What the second brand says in its own words. */
const texts: Partial<Record<MessageId, string>> = {};

export default texts;
