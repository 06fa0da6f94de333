import type { MessageId } from '@/i18n/texts';

interface Step {
  title: MessageId;
  subtitle: MessageId;
}

/** The first two steps to open a door, which are the same for all locks. */
const start: Step[] = [
  {
    title: 'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.title',
    subtitle: 'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.subtitle',
  },
  {
    title: 'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.title',
    subtitle: 'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.subtitle',
  },
];

const cylinder: Step = {
  title: 'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.title',
  subtitle:
    'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.subtitle',
};
const doorFitting: Step = {
  title:
    'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.title',
  subtitle:
    'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.subtitle',
};

/** Returns the steps to open the accommodation's door. The last step depends on the lock. */
export const getDoorSteps = (lockType?: string | null): Step[] => [
  ...start,
  lockType === 'SaltoNeo' ? cylinder : doorFitting,
];

const endings: Partial<Record<string, Step>> = {
  SaltoNeo: cylinder,
  SaltoOne: doorFitting,
  SaltoWallReader: {
    title:
      'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.title',
    subtitle:
      'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.subtitle',
  },
  SaltoWallReaderPin: {
    title:
      'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.title',
    subtitle:
      'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.subtitle',
  },
};

/**
 * Returns the steps to open a facility's door. If the type of the lock is unknown, the last step is
 * missing.
 */
export function getFacilitySteps(lockType?: string | null, name?: string | null): Step[] {
  const ending = endings[lockType ?? ''];
  if (!ending) return start;
  const isPool = lockType === 'SaltoWallReaderPin' && /Zwem|Swim/.test(name ?? '');
  return [
    ...start,
    isPool
      ? {
          ...ending,
          subtitle:
            'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.swimming.subtitle',
        }
      : ending,
  ];
}
