import { getConditions, simulate } from '../simulatedDevice';
import type { Notifications } from './types';

export type { Channel } from './types';

const posted: { title: string; body: string }[] = [];
simulate({ notifications: () => posted });

const NOTIFICATION_DURATION_MS = 8000;

/** Shows a notification above the app, as a phone does. */
function show(title: string, body: string) {
  const notice = document.createElement('div');
  notice.setAttribute('role', 'alert');
  notice.style.cssText =
    'position:fixed;top:12px;left:12px;right:12px;z-index:9999;max-width:420px;margin:auto;padding:14px 18px;border-radius:20px;font:15px/1.4 system-ui;color:#111;background:#fff;box-shadow:0 8px 30px #0004';
  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('div');
  text.textContent = body;
  notice.append(heading, text);
  notice.onclick = () => notice.remove();
  document.body.append(notice);
  setTimeout(() => notice.remove(), NOTIFICATION_DURATION_MS);
}

export const notifications: Notifications = {
  createChannel: async () => {},
  async post({ title, body }) {
    if (getConditions().permissions.notifications !== 'granted') return;
    posted.push({ title, body });
    show(title, body);
  },
  getPushToken: async () => 'simulated-push-token',
};
