/** Asks for the permission to post notices, and prepares their channel. */
export const useNotifications = () => {};
