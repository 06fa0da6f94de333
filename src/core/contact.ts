const word = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+";
const label = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';
const email = new RegExp(`^${word}(?:\\.${word})*@(?:${label}\\.)+${label}$`);

/**
 * Returns whether the text is an email address. Trim the text first, because spaces around it make
 * it invalid.
 */
export const isValidEmail = (text: string) => email.test(text.toLowerCase());

/**
 * Returns whether the text is a phone number. With `strict`, the number must have at least nine
 * characters and no spaces, so that it can be dialled. Without `strict`, an empty text is valid,
 * too.
 */
export const isValidPhone = (text: string, strict = false) =>
  (strict ? /^[+()0-9]{9,}$/ : /^$|^[0-9 ()+-]+$/).test(text);

/**
 * Removes the characters that a phone can’t dial: spaces, and the "(0)" after a country code in
 * "+31 (0) 999 555 010".
 */
export const sanitizePhone = <Phone extends string | null | undefined>(phone: Phone) =>
  phone ? phone.replace(/\s/g, '').replace(/^(\+\d+)\(0\)/, '$1') : phone;
