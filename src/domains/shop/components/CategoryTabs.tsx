import type { ComponentType } from 'react';
import { TopTabNavigator } from '@/ui/screen/TopTabNavigator';

interface Props {
  /** Route parameters of the tab's component. */
  categories: { title: string | null; params: object }[];
  component: ComponentType;
  hasIndicator?: boolean;
}

/**
 * Shows a tab for each category. Tabs without a title, or with the title of another tab, get a
 * number.
 */
export function CategoryTabs({ categories, component, hasIndicator }: Props) {
  const titles = categories.map(({ title }) => title ?? '');
  return (
    <TopTabNavigator
      isSent
      hasIndicator={hasIndicator}
      tabsData={categories.map(({ title, params }, index) => {
        const label = title ?? '';
        const isKnown = label !== '' && titles.indexOf(label) === index;
        return {
          name: isKnown ? label : `${label} ${index}`,
          label,
          component,
          initialParams: params,
        };
      })}
    />
  );
}
