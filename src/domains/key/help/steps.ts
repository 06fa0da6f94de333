import type { MessageId } from '@/i18n/texts';

interface Step {
  title: MessageId;
  subtitle: MessageId;
}

/** The first two are the same at every door. */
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

/** How the accommodation's door opens: with a knob to turn, or by itself. */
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

/** How a facility's door opens. Of one without a known lock only the start is known. */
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
