import { getConditions, simulate } from '../simulatedDevice';
import { askGuest } from '../simulatedDevice/askGuest';
import type { Permission, PermissionAnswer, Permissions } from './types';

export type { Permission, PermissionAnswer, Rationale } from './types';

/**
 * Returns the name of the simulated permission. The simulated phone has no separate permission for
 * the approximate location.
 */
const nameOf = (permission: Exclude<Permission, 'bluetooth'>) =>
  permission === 'roughLocation' ? 'location' : permission;

const questions = {
  location: ['use your location while you use it?', 'Allow'],
  backgroundLocation: ['use your location at any time, also while it is closed?', 'Always allow'],
  microphone: ['use the microphone?', 'Allow'],
  notifications: ['send you notifications?', 'Allow'],
} as const;

async function check(permission: Permission): Promise<PermissionAnswer> {
  return permission === 'bluetooth'
    ? 'unavailable'
    : getConditions().permissions[nameOf(permission)];
}

const openSettings = () =>
  void import('../simulatedDevice/settingsPage').then(({ openSettingsPage }) => openSettingsPage());
simulate({ openSettings });

export const permissions: Permissions = {
  check,
  async request(permission) {
    const now = await check(permission);
    if (now !== 'denied' || permission === 'bluetooth') return now;
    const name = nameOf(permission);
    const [question, yes] = questions[name];
    return askGuest(name, question, yes);
  },
  openSettings,
};
