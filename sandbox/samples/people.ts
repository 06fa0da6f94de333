import { inEveryLanguage, type Text } from './texts.ts';

export interface Address {
  postalCode: string;
  houseNumber: string;
  houseNumberExtension: string | null;
  streetName: string;
  city: string;
  country: { code: string; name: Text };
}

export interface Person {
  /** 0 is other, 1 is man, 2 is woman. */
  gender: number | null;
  /** Birth date in unix seconds. */
  birthdate: number | null;
  firstName: string;
  middleName: string | null;
  lastName: string;
  address: Address | null;
  email: string | null;
  phone: string | null;
}

export const country = (code: string) => ({
  code,
  name: inEveryLanguage(language => new Intl.DisplayNames(language, { type: 'region' }).of(code)),
});

/**
 * Returns an address. `street` ends with the house number, as in "Dorpsstraat 12" or "Dorpsstraat
 * 12 a".
 */
export function address(street: string, postalCode: string, city: string, code: string): Address {
  const [, streetName = street, houseNumber = '', extension = ''] =
    /^(.*) (\d+) ?(\w*)$/.exec(street) ?? [];
  return {
    postalCode,
    houseNumber,
    houseNumberExtension: extension || null,
    streetName,
    city,
    country: country(code),
  };
}

export const isComplete = ({ firstName, lastName, birthdate, address }: Person) =>
  Boolean(firstName && lastName && birthdate !== null && address);
