import type { MessageId } from '@/i18n/texts';

interface Step {
  title: MessageId;
  subtitle: MessageId;
}

const id = 'app.key.activeKeyActions.instructions.keyInstructions.accommodation';
const step = <Name extends 'step1' | 'step2' | `step3.${Ending}`>(name: Name) =>
  ({ title: `${id}.${name}.title`, subtitle: `${id}.${name}.subtitle` }) as const;

type Ending = 'cylinder' | 'doorFitting' | 'wallReader' | 'wallReaderPin';

/** The first two are the same at every door. */
const start: Step[] = [step('step1'), step('step2')];

/** How the accommodation's door opens: with a knob to turn, or by itself. */
export const getDoorSteps = (lockType?: string | null): Step[] => [
  ...start,
  lockType === 'SaltoNeo' ? step('step3.cylinder') : step('step3.doorFitting'),
];

const endings: Partial<Record<string, Ending>> = {
  SaltoNeo: 'cylinder',
  SaltoOne: 'doorFitting',
  SaltoWallReader: 'wallReader',
  SaltoWallReaderPin: 'wallReaderPin',
};

/** How a facility's door opens. Of one without a known lock only the start is known. */
export function getFacilitySteps(lockType?: string | null, name?: string | null): Step[] {
  const ending = endings[lockType ?? ''];
  if (!ending) return start;
  const last = step(`step3.${ending}`);
  const isPool = ending === 'wallReaderPin' && /Zwem|Swim/.test(name ?? '');
  return [
    ...start,
    isPool ? { ...last, subtitle: `${id}.step3.wallReaderPin.swimming.subtitle` } : last,
  ];
}
