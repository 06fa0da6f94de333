/**
 * The number as a phone dials it: without the blanks, and from abroad without the zero that
 * "+31 (0) 999 555 010" has for callers at home. A phone would dial it too.
 */
export const sanitizePhone = <Phone extends string | null | undefined>(phone: Phone) =>
  phone ? phone.replace(/\s/g, '').replace(/^(\+\d+)\(0\)/, '$1') : phone;
