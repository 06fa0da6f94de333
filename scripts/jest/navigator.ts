import { globalNavigationRef } from '../../src/core/navigation';

/**
 * Mocks the navigation for tests of code that opens and closes screens. `routes` has the names of the open
 * screens, with the top one last.
 */
export const navigator = { routes: [] as string[] };

jest.spyOn(globalNavigationRef, 'isReady').mockReturnValue(true);
jest.spyOn(globalNavigationRef, 'goBack').mockImplementation(() => void navigator.routes.pop());
jest
  .spyOn(globalNavigationRef, 'getRootState')
  .mockImplementation(() => ({ routes: navigator.routes.map(name => ({ name })) }) as never);
jest
  .spyOn(globalNavigationRef, 'navigate')
  .mockImplementation((...[name]: unknown[]) => void navigator.routes.push(String(name)));
