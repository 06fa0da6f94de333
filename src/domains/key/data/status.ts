/** Whether the key of a booking, or else the active one, is offered. */
export const useKeyStatus = (_: { bookingReference?: string }) => ({ keyShown: false });
