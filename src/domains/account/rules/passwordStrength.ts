type PasswordLevel = 0 | 1 | 2 | 3;

/**
 * Kinds of characters that make a password stronger. Spaces and letters with accents don’t count.
 */
const kinds = [/[a-z]/, /[A-Z]/, /[0-9]/, /[!-/:-@[-`{-~]/];

/** Number of different `kinds` and minimum length that a password needs for each level. */
const levels: [level: PasswordLevel, kinds: number, length: number][] = [
  [3, 4, 12],
  [2, 3, 10],
  [1, 2, 8],
];

export function getPasswordLevel(password: string): PasswordLevel {
  const used = kinds.filter(kind => kind.test(password)).length;
  const reached = levels.find(([, least, length]) => used >= least && password.length >= length);
  return reached?.[0] ?? 0;
}
