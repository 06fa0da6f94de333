import { renderHook } from '@testing-library/react-native';
import { analytics } from '@/platform/reporting';
import { surveys } from '@/platform/surveys';
import { MetricsContextProvider, useMetrics } from './metrics';

const logged = jest.spyOn(analytics, 'logEvent').mockReturnValue(undefined);
const asked = jest.spyOn(surveys, 'invokeEvent').mockReturnValue(undefined);
const screens = jest.spyOn(analytics, 'logScreenView').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const start = async (wrapper?: typeof MetricsContextProvider) =>
  (await renderHook(useMetrics, { wrapper })).result.current;

test('a repeated event is logged only the first time, in analytics and in surveys, if the caller asks for that', async () => {
  const { logEvent } = await start(MetricsContextProvider);
  logEvent('TravelCompanyBegin', { totalCompanions: 2 }, true);
  logEvent('TravelCompanyBegin', { totalCompanions: 2 }, true);
  logEvent('LockKeyReqAuthoriseSuccess', undefined, false, 'LockKeyReqAuthorise');
  logEvent('LockKeyReqAuthoriseSuccess', undefined, false, 'LockKeyReqAuthorise');
  logEvent('LockKeyReqAuthorise');
  logEvent('LockKeyReqAuthoriseSuccess', undefined, false, 'LockKeyReqAuthorise');
  const names = [
    'travelcompanion_begin',
    'lock_key_req_authorise_success',
    'lock_key_req_authorise',
    'lock_key_req_authorise_success',
  ];
  expect(logged.mock.calls.map(([name]) => name)).toEqual(names);
  expect(asked.mock.calls.map(([name]) => name)).toEqual(names);
});

test('logs a repeated event again when there is no `MetricsContextProvider`', async () => {
  const { logEvent } = await start();
  logEvent('TravelCompanyBegin', {}, true);
  logEvent('TravelCompanyBegin', {}, true);
  expect(logged).toHaveBeenCalledTimes(2);
});

test('an error in analytics doesn’t affect the caller', async () => {
  logged.mockImplementationOnce(() => {
    throw new Error('no service');
  });
  const { logEvent } = await start();
  expect(() => logEvent('Login')).not.toThrow();
});

test('replaces the placeholders of a screen’s name with the parameters', async () => {
  const { logScreenView } = await start();
  logScreenView('ProductOptions', [7, 1, 2]);
  logScreenView('ExtraDetail', ['$&']);
  expect(screens.mock.calls).toEqual([
    ['/park/shop/7/category/FCN1/FPN2'],
    ['/park/reservation/extras/$&/xxx'],
  ]);
});
