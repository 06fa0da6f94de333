import { comeBack, getConditions, HOME, leave, setConditions } from '.';

const choices = { granted: 'Allow', denied: 'Ask', blocked: 'Never' };
const rows = {
  location: 'Location while the app is open',
  backgroundLocation: 'Location at any time',
  microphone: 'Microphone',
  bluetooth: 'Bluetooth',
  notifications: 'Notifications',
  calendar: 'Calendar',
};

/**
 * Shows the app’s permissions like the settings of a phone. While this page is open, the app
 * behaves as if it were in the background.
 */
export function openSettingsPage() {
  if (document.getElementById('settings')) return;
  const { permissions, location } = getConditions();
  const options = (chosen: string) =>
    Object.entries(choices).map(
      ([value, label]) => `<option value="${value}"${value === chosen ? ' selected' : ''}>${label}`,
    );
  const page = document.createElement('dialog');
  page.id = 'settings';
  page.setAttribute('aria-label', 'Settings');
  page.style.cssText =
    'border:0;inset:0;width:100%;height:100%;max-width:none;max-height:none;padding:48px 24px;font:16px system-ui;color-scheme:light dark;box-sizing:border-box';
  const row = 'display:flex;justify-content:space-between;gap:12px;padding:14px 0';
  page.innerHTML = `<form method="dialog">
    <button style="font:inherit;padding:8px 0;border:0;background:none;color:#0a7aff">‹ Back to the app</button>
    <h1 style="font-size:24px">Settings</h1>
    <label style="${row}">The phone’s location<input type="checkbox" name="on"${location ? ' checked' : ''}></label>
    ${Object.entries(rows)
      .map(
        ([name, label]) =>
          `<label style="${row}">${label}<select name="${name}">${options(permissions[name as keyof typeof rows]).join('')}</select></label>`,
      )
      .join('')}
  </form>`;
  document.body.append(page);
  page.addEventListener('change', ({ target }) => {
    const { name, value, checked } = target as HTMLInputElement;
    if (name !== 'on') setConditions({ permissions: { [name]: value } });
    else setConditions({ location: checked ? (location ?? HOME) : null });
  });
  page.addEventListener('close', () => {
    page.remove();
    comeBack();
  });
  leave();
  page.showModal();
}
