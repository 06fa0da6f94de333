/** Milliseconds in which a dialog of the phone's has opened. */
const OPENING = 500;
const asked = new Map<string, Promise<unknown>>();

/**
 * The second of two quick taps gets the answer of the first. Android would ask twice, or answer it at
 * once, as if it asked no more.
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
