const VOWELS = 'aeiouyäöüæøåàâéèêëîïôûœ';
/**
 * Matches a vowel and the consonants after it, up to the place for a hyphen. In "Spei-se-kar-te",
 * the matches are "i", "e" and "ar". Groups of consonants such as "sch" stay together.
 */
const SYLLABLE = new RegExp(
  `[${VOWELS}][^${VOWELS}]*?(?=(sch|st|ch|ph|th|pf|qu|[^${VOWELS}])[${VOWELS}])`,
  'gi',
);
/** Minimum number of characters before and after a soft hyphen. */
const LEAST = 4;

/**
 * Adds soft hyphens to long words. iOS and many browsers don't hyphenate, and would break the words
 * anywhere.
 */
export const hyphenate = (text: string) =>
  text.replace(/[^\s-]{13,}/g, word =>
    word.replace(SYLLABLE, (syllable, _, start: number) => {
      const end = start + syllable.length;
      return end < LEAST || word.length - end < LEAST ? syllable : `${syllable}\u00ad`;
    }),
  );
