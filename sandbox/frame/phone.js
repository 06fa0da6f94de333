const conditions = document.getElementById('conditions');
const buttons = document.querySelectorAll('[data-call]');
const names = { online: 'Online', dark: 'Dark', bluetooth: 'Bluetooth', location: 'Location' };

/** Follows a name such as "lock.hold" from the simulated phone to its call. */
const find = (device, path) => path.split('.').reduce((part, name) => part?.[name], device);

/** One switch for each condition of the phone that is either on or off. */
function showConditions(device) {
  const known = Object.entries(device?.conditions?.() ?? {});
  const dark = matchMedia('(prefers-color-scheme: dark)').matches;
  const switches = known.flatMap(([name, value]) => {
    if (!names[name]) return [];
    const label = document.createElement('label');
    const input = document.createElement('input');
    label.className = 'switch';
    Object.assign(input, { type: 'checkbox', checked: value ?? (name === 'dark' && dark) });
    input.addEventListener('change', () => device.set({ [name]: input.checked }));
    label.append(input, names[name]);
    return [label];
  });
  conditions.replaceChildren(...switches);
}

export function drivePhone(frame) {
  const device = () => frame.contentWindow?.device;

  /** Only what the app's phone can do now: a door, for one, only while the app is trying one. */
  const refresh = () => {
    const listening = device()?.lock?.state?.().listening ?? false;
    for (const button of buttons) {
      const { call } = button.dataset;
      const possible = typeof find(device(), call) === 'function';
      button.disabled = !possible || (call.startsWith('lock.') && !listening);
    }
  };

  for (const button of buttons) {
    if (button.form) continue;
    button.addEventListener('click', () => {
      const path = button.dataset.call.split('.');
      const name = path.pop();
      find(device(), path.join('.') || 'self')?.[name]();
    });
  }
  document.getElementById('link').addEventListener('submit', event => {
    event.preventDefault();
    device().openLink(event.target.url.value);
  });
  frame.addEventListener('load', () => showConditions(device()));
  setInterval(refresh, 500);
  refresh();
}
