/** In demo builds a shake of the phone offers other mock bookings. */
export const useShakeScenarioSimulator = () => {};
