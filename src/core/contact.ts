const word = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+";
const label = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';
const email = new RegExp(`^${word}(?:\\.${word})*@(?:${label}\\.)+${label}$`);

/** Blanks around the address make it invalid: whoever takes a typed one trims it first. */
export const isValidEmail = (text: string) => email.test(text.toLowerCase());

/** `strict` wants a number that can be dialled; else any number will do, or none. */
export const isValidPhone = (text: string, strict = false) =>
  (strict ? /^[+()0-9]{9,}$/ : /^$|^[0-9 ()+-]+$/).test(text);

/**
 * The number as a phone dials it: without the blanks, and from abroad without the zero that
 * "+31 (0) 999 555 010" has for callers at home. A phone would dial it too.
 */
export const sanitizePhone = <Phone extends string | null | undefined>(phone: Phone) =>
  phone ? phone.replace(/\s/g, '').replace(/^(\+\d+)\(0\)/, '$1') : phone;
