/** Time that a system dialog needs to open, in milliseconds. */
const OPENING = 500;
const asked = new Map<string, Promise<unknown>>();

/**
 * Calls `ask`, which opens a system dialog. A second call within half a second opens no second
 * dialog, and returns the promise of the first call. Android would otherwise show the dialog twice,
 * or reject the second request.
 */
export function reuseOpenDialog<Answer>(
  question: string,
  ask: () => Promise<Answer>,
): Promise<Answer> {
  const opening = asked.get(question) as Promise<Answer> | undefined;
  if (opening) return opening;
  const answer = ask();
  asked.set(question, answer);
  setTimeout(() => asked.delete(question), OPENING);
  return answer;
}
