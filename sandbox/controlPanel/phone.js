const buttons = document.querySelectorAll('[data-call]');
const switches = document.querySelectorAll('[data-condition]');
const place = document.getElementById('place');
const lockState = document.getElementById('lock');

/**
 * Returns a function of the simulated phone by its path, such as "lock.hold". The result is
 * undefined if the phone doesn't have this function at the moment.
 */
function find(device, path) {
  const owners = path.split('.');
  const name = owners.pop();
  const owner = owners.reduce((part, each) => part?.[each], device);
  return typeof owner?.[name] === 'function' ? owner[name].bind(owner) : undefined;
}

function describe({ trying, listening, keys }) {
  const held = keys.length > 0 ? `It holds the key ${keys.join(', ')}` : 'It holds no key';
  if (!trying) return `${held}.`;
  return `${held}, and looks for a door${listening ? '' : ', though the app has left'}.`;
}

export function drivePhone(frame) {
  const device = () => frame.contentWindow?.device;

  /**
   * Enables only the controls that work now. For example, a door can be opened only while the app
   * is trying a key.
   */
  const refresh = () => {
    const phone = device();
    const conditions = phone?.conditions?.() ?? {};
    for (const each of switches) {
      const value = conditions[each.dataset.condition];
      each.disabled = value === undefined;
      // The switch for dark mode shows the setting of the browser until somebody changes it.
      each.checked = value ?? matchMedia('(prefers-color-scheme: dark)').matches;
    }
    const { latitude, longitude } = conditions.location ?? {};
    place.disabled = conditions.location === undefined;
    if (document.activeElement !== place) place.value = latitude ? `${latitude},${longitude}` : '';
    const lock = phone?.lock?.state?.() ?? { keys: [] };
    lockState.textContent = describe(lock);
    for (const button of buttons) {
      const { call } = button.dataset;
      button.disabled = !find(phone, call) || (call.startsWith('lock.') && !lock.trying);
    }
  };
  setInterval(refresh, 500);

  for (const each of switches) {
    each.addEventListener('change', () => device().set({ [each.dataset.condition]: each.checked }));
  }
  place.addEventListener('change', () => {
    const [latitude, longitude] = place.value.split(',').map(Number);
    device().set({ location: longitude ? { latitude, longitude } : null });
    place.blur();
  });
  for (const button of buttons) {
    if (!button.form) button.addEventListener('click', () => find(device(), button.dataset.call)());
  }
  document.getElementById('link').addEventListener('submit', event => {
    event.preventDefault();
    device().openLink(event.target.url.value);
  });
}
