import type { Locale } from 'date-fns';
import { enGB } from 'date-fns/locale/en-GB';
import { enUS } from 'date-fns/locale/en-US';

/** The library shortens a Dutch "donderdag" to "don". Dutch calendars write "do". */
const withShortDays = ({ localize, ...locale }: Locale): Locale => ({
  ...locale,
  localize: {
    ...localize,
    day: (day, options) =>
      localize.day(
        day,
        options?.width === 'abbreviated' ? { ...options, width: 'short' } : options,
      ),
  },
});

const loaders: Partial<Record<string, () => Promise<Locale>>> = {
  nl: async () => withShortDays((await import('date-fns/locale/nl')).nl),
  de: async () => (await import('date-fns/locale/de')).de,
  da: async () => (await import('date-fns/locale/da')).da,
  fr: async () => (await import('date-fns/locale/fr')).fr,
};

/** English comes with the date library in any case. */
const loaded: Partial<Record<string, Locale>> = { en: enUS };
let current = enGB;

export async function loadDateLocale(languageCode: string) {
  loaded[languageCode] ??= await loaders[languageCode]?.();
}

/** The language of every date from here on. It must have been loaded. */
export function setDateLocale(languageCode: string) {
  current = loaded[languageCode] ?? enGB;
}

export const dateLocale = () => current;
