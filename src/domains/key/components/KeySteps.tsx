import { CircleList } from '@/app/components/content/CircleList';
import { useText } from '@/app/i18n/texts';
import type { getDoorSteps } from '../rules/keySteps';

/** How to open a door, in numbered steps. */
export function KeySteps({ steps }: { steps: ReturnType<typeof getDoorSteps> }) {
  const text = useText();
  const items = steps.map(({ title, subtitle }) => ({
    title: text(title),
    subtitle: text(subtitle),
  }));
  return <CircleList items={items} />;
}
