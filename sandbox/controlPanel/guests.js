const list = document.getElementById('guests');
const hint = document.getElementById('hint');

/**
 * Enters text into a field of the app. React would ignore a simple assignment, so this uses the
 * browser's own setter and an input event.
 */
function type(field, text) {
  const { set } = Object.getOwnPropertyDescriptor(
    field.ownerDocument.defaultView.HTMLInputElement.prototype,
    'value',
  );
  set.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

/**
 * Enters the guest's email address and password into the sign-in form. Returns false if the form
 * isn't open.
 */
function fill(frame, { email, password }) {
  const fields = [...frame.contentDocument.querySelectorAll('input')];
  const index = fields.findIndex(field => field.type === 'password');
  if (index < 1) return false;
  type(fields[index - 1], email);
  type(fields[index], password);
  return true;
}

export async function showGuests(frame) {
  const guests = await fetch('/sandbox/guests').then(answer => answer.json());
  for (const guest of guests) {
    const button = document.createElement('button');
    button.className = 'guest';
    for (const [tag, text] of [
      ['b', guest.about],
      ['code', guest.email],
      ['code', guest.password],
    ]) {
      const part = document.createElement(tag);
      part.textContent = text;
      button.append(part);
    }
    button.addEventListener('click', async () => {
      if (fill(frame, guest)) {
        hint.textContent = 'Filled in. Now log in.';
      } else {
        await navigator.clipboard?.writeText(guest.email);
        hint.textContent = 'Address copied. With the login form open, both are filled in.';
      }
    });
    const item = document.createElement('li');
    item.append(button);
    list.append(item);
  }
}
