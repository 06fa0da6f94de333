/*
 * Finds the guest through the token in the URL. The form has no `action`, so the browser posts it
 * to the same URL and the token comes along.
 */
import { escapeHtml, readText, sendHtml, type Visit } from '../http.ts';
import { page } from './page.ts';

/** Shows the web page on which a guest chooses a new password. The link to it is in an email. */
export async function newPassword(visit: Visit) {
  const { world, url, req } = visit;
  const token = url.searchParams.get('token') ?? '';
  const email = world.passwordResets.get(token);
  const guest = world.state.guests[email ?? ''];
  if (!guest) {
    return sendHtml(visit, page('This link has been used', '<p>Ask for a new one in the app.</p>'));
  }
  // Gives null if the body has no such field, as when the page is first opened.
  const password = new URLSearchParams(await readText(visit)).get('password');
  if (req.method === 'POST' && password) {
    guest.password = password;
    // Deleted only after a password is saved, so an empty one leaves the link usable.
    world.passwordResets.delete(token);
    return sendHtml(visit, page('Your password is saved', '<p>Log in with it in the app.</p>'));
  }
  sendHtml(
    visit,
    page(
      'Choose a new password',
      `<form method="post"><p>For ${escapeHtml(guest.email)}</p>
<label>New password <input name="password" type="password" minlength="8" required autocomplete="new-password"></label>
<button>Save</button></form>`,
    ),
  );
}
