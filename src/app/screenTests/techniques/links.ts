import { linkRouter } from '@/core/linkRouter';
import { globalNavigationRef } from '@/core/navigation';
import { controls, press, read } from '../driver';
import { sideEffects, waitUntilIdle } from '../phone';

/**
 * Opens a link from outside the app, and presses the button that appears with the new screen or
 * popup. Returns the new texts, and what the button does.
 */
export async function followLink(data: { link: string; details?: string }) {
  const before = read();
  const known = [...controls().keys()];
  linkRouter.processLink({ deepLinkStatus: 'FOUND', data });
  await waitUntilIdle();
  const news = read().filter(words => !before.includes(words));
  const button = [...controls().keys()].find(name => !known.includes(name));
  await press(`${button}`);
  const { name, params } = globalNavigationRef.getCurrentRoute() ?? {};
  const isClosed = !read().includes(`${news[0]}`);
  const route = `${name} ${JSON.stringify(params) ?? ''}`;
  return [
    ...news,
    `${button}: ${[...sideEffects, route].join(' | ')}${isClosed ? '' : ', and stays'}`,
  ];
}
