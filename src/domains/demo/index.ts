export { MockProvider, useMock } from './data/mockFlag';
export { TestSettingsProvider, useTestSettings } from './data/testSettings';
export { META_RES, MOCK_RES } from './rules/mockReservations';
