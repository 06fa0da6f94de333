const VOWELS = 'aeiouyäöüæøåàâéèêëîïôûœ';
/** A vowel with what closes its syllable, before the sound that begins the next one. */
const SYLLABLE = new RegExp(
  `[${VOWELS}][^${VOWELS}]*?(?=(sch|st|ch|ph|th|pf|qu|[^${VOWELS}])[${VOWELS}])`,
  'gi',
);
/** Letters that stay together at either end. */
const LEAST = 4;

/**
 * Lets long words break with a hyphen where they don't fit. iPhones and many browsers know no
 * syllables and would break them anywhere.
 */
export const hyphenate = (text: string) =>
  text.replace(/[^\s-]{13,}/g, word =>
    word.replace(SYLLABLE, (syllable, _, start: number) => {
      const end = start + syllable.length;
      return end < LEAST || word.length - end < LEAST ? syllable : `${syllable}\u00ad`;
    }),
  );
