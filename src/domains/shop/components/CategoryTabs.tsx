import type { ComponentType } from 'react';
import { TopTabNavigator } from '@/ui/screen/TopTabNavigator';

interface Props {
  /**
   * Categories with their titles. The tab's component receives `params` as its route parameters.
   */
  categories: { title: string | null; params: object }[];
  component: ComponentType;
  hasIndicator?: boolean;
}

/**
 * Shows a tab for each category. Route names must be unique, so a tab gets a number in its route
 * name if its title is missing or used by an earlier tab.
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
