import type { LanguageCode } from '@/i18n/languages';
import type { ParkListItem } from '@/records/parks';

/**
 * Regions of each country, in the order in which they are shown. The park service uses the same
 * names.
 */
const regionsOf = {
  NL: 'Gelderland,Drenthe,Overijssel,Brabant,Limburg,Flevoland,North Holland,South Holland,Zeeland,Friesland,Groningen,Utrecht,Waddeneilanden',
  GB: 'Cornwall,Scotland,Lake District,Lincolnshire,Northamptonshire,Yorkshire,Hampshire,South Wales',
  BE: 'Wallonia,The Ardennes',
  DE: 'Sauerland,Moselle,Eifel,Saar/Hunsrück,Harz,Baltic Sea,Oldenburger Münsterland',
  DK: 'Jutland,Funen',
  AT: 'Vorarlberg,Carinthia,Salzburgerland',
  CZ: 'South Bohemia',
};
type Country = keyof typeof regionsOf;

/** Order of the countries in the list of parks, for each language of the app. */
const countriesFor: Record<LanguageCode, Country[]> = {
  nl: ['NL', 'BE', 'DE', 'DK', 'AT', 'CZ', 'GB'],
  de: ['DE', 'AT', 'CZ', 'DK', 'NL', 'BE', 'GB'],
  fr: ['BE', 'NL', 'DE', 'DK', 'AT', 'CZ', 'GB'],
  da: ['DK', 'NL', 'BE', 'DE', 'GB', 'AT', 'CZ'],
  en: ['NL', 'GB', 'BE', 'DE', 'DK', 'AT', 'CZ'],
};

interface ParkRegion {
  title: string;
  /** Country of the first park in the region. */
  country: string;
  data: ParkListItem[];
}

type Messages = Partial<Record<string, string>>;

/**
 * Returns the translated name of a region, or the name from the service if there is no translation.
 */
export const getRegionName = (region: string, messages: Messages) =>
  messages[`app.park.selector.region.${region.toLowerCase().replace(' ', '').replace('-', '')}`] ||
  region;

/** Groups the parks by region. The language determines the order of the countries. */
export function groupParksByRegion(
  parks: ParkListItem[],
  languageCode: LanguageCode = 'en',
  messages: Messages,
): ParkRegion[] {
  const groups = new Map<string, ParkListItem[]>();
  for (const park of parks) {
    // Translates the names before the parks are grouped, because the service returns some regions
    // in English and some in the guest's language.
    const title = getRegionName(park.address?.region ?? 'Other', messages);
    groups.set(title, [...(groups.get(title) ?? []), park]);
  }

  const tables = Object.entries(regionsOf).map(
    ([country, regions]) =>
      [country, regions.split(',').map(region => getRegionName(region, messages))] as const,
  );
  const known = new Set(tables.flatMap(([, titles]) => titles));
  const countryOf = (title: string) =>
    groups.get(title)?.find(({ address }) => address?.country)?.address?.country;
  const others = [...groups.keys()].filter(title => !known.has(title));

  return countriesFor[languageCode]
    .flatMap(country => [
      ...(new Map<string, string[]>(tables).get(country) ?? []),
      ...others.filter(title => countryOf(title) === country),
    ])
    .flatMap(title => {
      const data = groups.get(title);
      return data ? [{ title, country: data[0]?.address?.country ?? '', data }] : [];
    });
}
