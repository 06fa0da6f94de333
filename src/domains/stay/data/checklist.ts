/** What is left to do before the arrival. */
export const useChecklist = (_: { bookingReference?: string }) => ({
  blockingTasks: 0,
  pendingTasks: 0,
});
