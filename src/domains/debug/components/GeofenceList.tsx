import { View } from 'react-native';
import { RoundIconButton } from '@/ui/buttons/RoundIconButton';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  title: string;
  fences: { id: string; details?: string[] }[];
  showMap(id: string): void;
  remove(id: string): void;
}

export function GeofenceList({ title, fences, showMap, remove }: Props) {
  const { space } = useTheme();
  return (
    <View style={{ gap: space.m }}>
      <Text bold>{`${title} (${fences.length})`}</Text>
      {fences.map(({ id, details = [] }, index) => (
        <View key={index} style={{ gap: space.s }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}>
            <RoundIconButton icon="delete" aria-label={`Delete ${id}`} onPress={() => remove(id)} />
            <RoundIconButton icon="map" aria-label={`Map of ${id}`} onPress={() => showMap(id)} />
            <Text style={{ flex: 1 }}>{id.replaceAll('|', ' | ')}</Text>
          </View>
          {details.map(line => (
            <Text key={line} color="dark">
              {line}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}
