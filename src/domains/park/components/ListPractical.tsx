import { View } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import type { ListItem } from '@/ui/lists/ListItem';
import { ListItems } from '@/ui/lists/ListItems';
import { spaceDefaults } from '@/ui/theme/scales';

/**
 * Lists links that are useful during a stay, such as the route to the park. A tablet shows them in
 * two columns.
 */
export function ListPractical({ items }: { items: (ListItem & { id: string })[] }) {
  const text = useText();
  const { isTablet } = useDeviceInfo();
  const title = text('app.practical.title');
  if (!isTablet) return <ListItems title={title} items={items} />;
  const half = Math.ceil(items.length / 2);
  return (
    <View style={{ flexDirection: 'row', gap: 2 * spaceDefaults.xl }}>
      <View style={{ flex: 1 }}>
        <ListItems title={title} items={items.slice(0, half)} />
      </View>
      <View style={{ flex: 1 }}>
        {/* The title of the second column is a space, so that the first rows of both columns
            are at the same height. */}
        <ListItems title=" " items={items.slice(half)} />
      </View>
    </View>
  );
}
