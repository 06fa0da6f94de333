/*
 * Answers the sign-out page, where an answer taken from the world can replace the normal success
 * with another status, a refusal or a delay.
 */
import { cookie, sendHtml, type Visit } from '../http.ts';
import { record, takeNext } from '../worlds.ts';
import { page, tellApp } from './page.ts';

export function signOut(visit: Visit) {
  const { world, res } = visit;
  const next = takeNext(world, 'logout-page');
  const status = next?.status ?? 200;
  record(world, { service: 'pages', operation: 'logout-page', status });
  // A message refuses even with status 200, and the session and its cookie then stay.
  const refused = next?.message !== undefined || status >= 400;
  if (!refused) {
    world.sessions.delete(cookie(visit, 'session') ?? '');
    res.setHeader('set-cookie', 'session=; Path=/; Max-Age=0');
  }
  const text = refused ? 'logoutError' : 'logoutSuccess';
  const script = `<script>${tellApp} setTimeout(tell, ${next?.delay ?? 0}, '${text}')</script>`;
  sendHtml(visit, page(refused ? 'You are still signed in' : 'You are signed out', script), status);
}
