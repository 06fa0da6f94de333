/**
 * Returns a special quality of a park, with its icon. The app shows it on the park's card on the
 * map.
 */
const quality = (picture: string, text: Record<'nl' | 'de' | 'fr' | 'da' | 'en', string>) => ({
  text,
  svgURL: `/pictures/${picture}.svg`,
});

/**
 * Each entry pairs a picture with its text in five languages. The key and the picture name are
 * separate things: `pool` uses the picture "swimming", so its address becomes
 * `/pictures/swimming.svg`. The parameter type of `quality` makes the compiler reject an entry
 * that lacks one of the languages. The object is built once, when the module loads, so importers
 * share the same entries.
 */
export const qualities = {
  pool: quality('swimming', {
    nl: 'Verwarmd zwembad, ook als het regent',
    de: 'Beheiztes Schwimmbad, auch bei Regen',
    fr: 'Piscine chauffée, même quand il pleut',
    da: 'Opvarmet svømmebad, også når det regner',
    en: 'Heated pool, rain or shine',
  }),
  dogs: quality('dogs', {
    nl: 'Honden zijn welkom',
    de: 'Hunde sind willkommen',
    fr: 'Les chiens sont les bienvenus',
    da: 'Hunde er velkomne',
    en: 'Dogs are welcome',
  }),
  cycling: quality('cycling', {
    nl: 'Fietsroutes vanaf de voordeur',
    de: 'Radwege ab der Haustür',
    fr: 'Pistes cyclables au départ du parc',
    da: 'Cykelruter lige fra døren',
    en: 'Cycle routes from the front door',
  }),
  quiet: quality('quiet', {
    nl: 'Stil gelegen tussen oude bomen',
    de: 'Ruhig gelegen zwischen alten Bäumen',
    fr: 'Au calme, parmi de vieux arbres',
    da: 'Rolig beliggenhed mellem gamle træer',
    en: 'Quiet, among old trees',
  }),
};
