import { showGuests } from './guests.js';
import { followLog } from './log.js';
import { drivePhone } from './phone.js';

const at = id => document.getElementById(id);
const device = document.querySelector('.device');
const frame = device.querySelector('iframe');
const brands = await fetch('/sandbox/brands').then(answer => answer.json());
if (brands.length === 0) {
  document.body.textContent = 'The app is not built yet. Run npm start.';
  throw new Error('no build');
}

// On a small screen, opens only the app, without the control panel.
if (innerWidth < 700) location.replace(`/${brands[0]}`);

/**
 * Selected brand and device. They are stored in the URL's hash, so that they stay after a reload.
 */
const chosen = location.hash.slice(1).split('-');
let brand = brands.find(name => chosen.includes(name)) ?? brands[0];
let tablet = chosen.includes('tablet');

function fit() {
  const { width, height } = device.parentElement.getBoundingClientRect();
  const scale = Math.min(1, (width - 32) / device.offsetWidth, (height - 24) / device.offsetHeight);
  device.style.scale = String(scale);
}

function show() {
  device.classList.toggle('tablet', tablet);
  history.replaceState(null, '', `#${brand}${tablet ? '-tablet' : ''}`);
  const address = `/${brand}`;
  if (!frame.src.endsWith(address)) frame.src = address;
  at('alone').href = address;
  fit();
}

for (const name of brands) {
  const label = document.createElement('label');
  const input = document.createElement('input');
  Object.assign(input, { type: 'radio', name: 'brand', value: name, checked: name === brand });
  label.append(input, name[0].toUpperCase() + name.slice(1));
  at('brand').append(label);
}
at('brand').addEventListener('change', ({ target }) => {
  brand = target.value;
  show();
});
document.querySelector(`[value=${tablet ? 'tablet' : 'phone'}]`).checked = true;
at('size').addEventListener('change', ({ target }) => {
  tablet = target.value === 'tablet';
  show();
});
addEventListener('resize', fit);

for (const button of document.querySelectorAll('[data-wish]')) {
  button.addEventListener('click', () =>
    fetch('/sandbox/wishes', {
      method: 'POST',
      body: JSON.stringify({ decision: button.dataset.wish }),
    }),
  );
}

at('restart').addEventListener('click', async () => {
  await fetch('/sandbox/reset', { method: 'POST' });
  // Removes the app before it clears the storage, because the running app could store data again.
  frame.remove();
  localStorage.clear();
  location.reload();
});

show();
showGuests(frame);
drivePhone(frame);
followLog();
