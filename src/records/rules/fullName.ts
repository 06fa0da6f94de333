/** "Anna de Vries", of whatever is known of it. */
export const composeFullName = (
  firstName?: string | null,
  middleName?: string | null,
  lastName?: string | null,
) => [firstName, middleName, lastName].filter(Boolean).join(' ');
