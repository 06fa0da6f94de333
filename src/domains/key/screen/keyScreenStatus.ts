import type { MessageId } from '@/i18n/texts';

/** Ids of the rows about the digital key, which the key screen and the booking screen can show. */
export type KeyListItemId =
  'use-key' | 'key-share' | 'key-instructions' | 'key-issue' | 're-authenticate';

/** Appearance of the key icon on the key screen. */
export type KeyState = 'active' | 'working' | 'blocked' | 'error' | 'unavailable' | 'timeout';
/** Result of the last attempt to open a door. */
export type LockState = 'opened' | 'rejected';

interface KeySituation {
  lockState?: LockState;
  lockType?: string | null;
  /** True after the phone's permissions and settings have been checked for the first time. */
  isChecked: boolean;
  conditionsMet: boolean;
  isOnline: boolean;
  activated: boolean;
  activating: boolean;
  demoMode: boolean;
  /** True if the lock provider asks the guest to sign in again. */
  tokenExpired: boolean;
  appUpdateAvailable: boolean;
  keyExpired: boolean;
  accommodationReady: boolean;
  isArrivalDay: boolean;
  /** True if the key opens at least one door now, for example that of the pool. */
  keyReady: boolean;
  /** True if it is known at what time the accommodation will be ready today. */
  knowsReadyTime: boolean;
}

export interface KeyScreenStatus {
  title: MessageId;
  text?: MessageId;
  state: KeyState;
  showsDoors: boolean;
  /** Ids of the rows below the status. The row "update" opens the app's page in the store. */
  rows: (KeyListItemId | 'update')[];
}

type Rule = Partial<KeyScreenStatus> &
  Pick<KeyScreenStatus, 'title' | 'state'> & { when(situation: KeySituation): boolean };

const help = ['key-instructions', 'key-issue'] as const;

const isUsable = (it: KeySituation) => it.conditionsMet && (it.activated || it.demoMode);
const isMissing = (it: KeySituation) => !it.activated && !it.activating;
const isComing = (it: KeySituation) => it.activating && !it.activated && !it.demoMode;
const isWaiting = (it: KeySituation) => !it.accommodationReady;

const noInternet = {
  title: 'app.key.status.noInternet.title',
  text: 'app.key.status.noInternet.text',
  state: 'error',
} as const;
const keyActive = {
  title: 'app.key.status.keyActive.title',
  state: 'active',
  showsDoors: true,
} as const;
const success = {
  title: 'app.key.status.success.title',
  state: 'active',
  showsDoors: true,
} as const;
const beforeStay = {
  title: 'app.key.status.beforeStay.title',
  state: 'unavailable',
  showsDoors: true,
  rows: ['key-instructions'],
} as const satisfies Partial<Rule>;

/**
 * Rules that determine the status of the key screen. The first rule whose `when` returns true
 * applies.
 */
const rules: Rule[] = [
  {
    when: it => it.lockState === 'opened' && it.lockType === 'SaltoNeo',
    ...success,
    text: 'app.key.status.success.SaltoNeo.text',
  },
  {
    when: it => it.lockState === 'opened' && it.lockType === 'SaltoOne',
    ...success,
    text: 'app.key.status.success.SaltoOne.text',
  },
  {
    when: it => it.lockState === 'opened',
    ...success,
    text: 'app.key.status.success.SaltoWallReader.text',
  },
  {
    when: it => it.lockState === 'rejected',
    title: 'app.key.status.failure.title',
    text: 'app.key.status.failure.text',
    state: 'active',
    showsDoors: true,
    rows: [...help],
  },
  {
    when: it => !it.isChecked,
    title: 'app.key.status.checkingConditions.title',
    text: 'app.key.status.checkingConditions.text',
    state: 'working',
  },
  // An expired key doesn't work, even if the guest does all open tasks. This rule therefore comes
  // before the one for open tasks.
  {
    when: it => it.keyExpired,
    title: 'app.key.status.keyExpired.title',
    text: 'app.key.status.keyExpired.text',
    state: 'unavailable',
    rows: [...help],
  },
  {
    when: it => !it.conditionsMet,
    title: 'app.key.status.pendingTasks.title',
    text: 'app.key.status.pendingTasks.text',
    state: 'blocked',
  },
  { when: it => isMissing(it) && !it.demoMode && !it.isOnline, ...noInternet },
  {
    when: it => isMissing(it) && !it.demoMode && it.tokenExpired,
    title: 'app.key.status.tokenExpired.title',
    text: 'app.key.status.tokenExpired.text',
    state: 'blocked',
    rows: ['re-authenticate', ...help],
  },
  {
    when: it => isMissing(it) && !it.demoMode && it.appUpdateAvailable,
    title: 'app.key.status.activationFailed.title',
    text: 'app.key.status.updateAvailable.text',
    state: 'error',
    rows: ['update'],
  },
  {
    when: it => isMissing(it) && !it.demoMode,
    title: 'app.key.status.activationFailed.title',
    text: 'app.key.status.activationFailed.text',
    state: 'error',
    rows: ['re-authenticate', ...help],
  },
  {
    when: it => isComing(it) && it.isOnline,
    title: 'app.key.status.keyPreparing.title',
    text: 'app.key.status.keyPreparing.text',
    state: 'working',
    rows: ['key-instructions'],
  },
  { when: isComing, ...noInternet },
  { when: it => isWaiting(it) && it.keyReady, ...keyActive },
  {
    when: it => isWaiting(it) && it.isArrivalDay && it.knowsReadyTime,
    ...beforeStay,
    text: 'app.key.status.beforeStay.arrivalDay.text',
  },
  { when: isWaiting, ...beforeStay, text: 'app.key.status.beforeStay.text' },
  { when: isUsable, ...keyActive },
  {
    when: it => it.isOnline,
    title: 'app.general.oops',
    text: 'app.key.error.contactReception',
    state: 'error',
    showsDoors: true,
    rows: [...help],
  },
  { when: () => true, ...noInternet },
];

/**
 * Returns the status that the key screen shows. The status's `rows` are shown only while the key
 * isn't usable.
 */
export function getKeyScreenStatus(situation: KeySituation): KeyScreenStatus {
  const { when: _, ...status } = rules.find(({ when }) => when(situation)) as Rule;
  return { showsDoors: false, rows: [], ...status };
}
