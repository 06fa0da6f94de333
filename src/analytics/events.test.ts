import { Events, eventKeys } from './events';

test.each([
  ['LockKeyOpenError', 'lock_key_open_error'],
  ['ViewRouteToPOI', 'view_route_to_poi'],
  ['POITicketLead', 'poi_ticket_lead'],
  ['LockProviderOIDCError', 'lock_provider_oidc_error'],
  ['LockProviderAPIError', 'lock_provider_api_error'],
  ['ExternalLink', 'open_external_link'],
  ['ReceivedNotification', ''],
] as const)('%s is sent as "%s"', (key, name) => {
  expect(Events[key]).toBe(name);
});

test('all event names are different', () => {
  const names = eventKeys.map(key => Events[key]);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
