/** Returns the full name, for example "Anna de Vries". Missing parts are left out. */
export const composeFullName = (
  firstName?: string | null,
  middleName?: string | null,
  lastName?: string | null,
) => [firstName, middleName, lastName].filter(Boolean).join(' ');
