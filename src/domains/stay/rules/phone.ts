/** The number without the blanks in it, as a phone dials it. */
export const sanitizePhone = <Phone extends string | null | undefined>(phone: Phone) =>
  phone ? phone.replace(/\s/g, '') : phone;
