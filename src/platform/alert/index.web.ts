import type { ShowAlert } from './types';

/** Shows an alert as an HTML dialog, because `window.alert` would block the whole page. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.style.cssText =
    'border:0;border-radius:14px;padding:20px;width:270px;text-align:center;overflow-wrap:anywhere;font:15px system-ui;color-scheme:light dark';
  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('p');
  text.textContent = message ?? '';
  dialog.append(heading, text);
  /** Button that Escape presses: the one with the style "cancel", or the only one. */
  let way: HTMLButtonElement | undefined;
  for (const button of buttons) {
    const element = document.createElement('button');
    element.textContent = button.text;
    element.style.cssText = 'font:inherit;color:#0a7aff;background:none;border:0;padding:10px 16px';
    element.onclick = () => {
      dialog.remove();
      button.onPress?.();
    };
    dialog.append(element);
    if (button.style === 'cancel' || buttons.length === 1) way = element;
  }
  // Presses the button `way` when Escape is pressed. The browser would only close the dialog, and
  // the caller would never get an answer.
  dialog.oncancel = event => {
    event.preventDefault();
    way?.click();
  };
  document.body.append(dialog);
  dialog.showModal();
};
