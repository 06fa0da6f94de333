import { globalNavigationRef } from '../../src/core/navigation';

/** A navigator without screens, for what opens and closes them: `routes` names the open ones, the last on top. */
export const navigator = { routes: [] as string[] };

jest.spyOn(globalNavigationRef, 'isReady').mockReturnValue(true);
jest.spyOn(globalNavigationRef, 'goBack').mockImplementation(() => void navigator.routes.pop());
jest
  .spyOn(globalNavigationRef, 'getRootState')
  .mockImplementation(() => ({ routes: navigator.routes.map(name => ({ name })) }) as never);
jest
  .spyOn(globalNavigationRef, 'navigate')
  .mockImplementation((...[name]: unknown[]) => void navigator.routes.push(String(name)));
