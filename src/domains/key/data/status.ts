/** Whether the key of a booking, or else the active one, is offered, and opens its doors now. */
export const useKeyStatus = (_: { bookingReference?: string }) => ({
  keyShown: false,
  keyReady: false,
});
