/*
 * Finds the booking by the last part of the path. A GET request lists its extras with the amount
 * due, and a POST request pays everything at once, then redirects to the same path, so that the
 * page shows the new state.
 */
import { escapeHtml, redirect, sendHtml, type Visit } from '../http.ts';
import { settle } from '../samples/stay.ts';
import { present } from '../samples/texts.ts';
import { page } from './page.ts';

const euros = new Intl.NumberFormat('en', { style: 'currency', currency: 'EUR' });

/** Simulates the operator's web page for a booking, on which the guest can pay. */
export function myStay(visit: Visit) {
  const { world, url, req } = visit;
  const booking = world.state.bookings[url.pathname.split('/').at(-1) ?? ''];
  if (!booking) return sendHtml(visit, page('We do not know this booking', ''), 404);
  if (req.method === 'POST') {
    // Cleared first, so that `settle` receives a booking without an open amount.
    booking.pendingPayment = 0;
    settle(booking);
    return redirect(visit, url.pathname);
  }
  const extras = booking.extras.map(
    ({ title, amount }) =>
      `<li>${escapeHtml(String(present(title, 'en', '')))} <span>${euros.format(amount)}</span></li>`,
  );
  // Zero or less counts as paid and leaves out the button.
  const due = booking.pendingPayment;
  sendHtml(
    visit,
    page(
      `Booking ${booking.bookingReference}`,
      `<ul>${extras.join('')}</ul>
${due > 0 ? `<form method="post"><button>Pay ${euros.format(due)}</button></form>` : '<p>All paid. Enjoy your stay.</p>'}`,
    ),
  );
}
