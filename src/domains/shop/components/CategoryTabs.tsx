import type { ComponentType } from 'react';
import { TopTabNavigator } from '@/ui/screen/TopTabNavigator';

interface Props {
  /** `params` go to the tab's component. */
  categories: { title: string | null; params: object }[];
  component: ComponentType;
  hasIndicator?: boolean;
}

/** A tab for each category, titled as the service titles it. It may title two of them alike. */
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
