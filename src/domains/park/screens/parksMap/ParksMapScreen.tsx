import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ParksMap } from './ParksMap';

/** The map of all parks as a screen of its own. */
export function ParksMapScreen() {
  const text = useText();
  const navigation = useNavigation();
  return (
    <View style={{ flex: 1 }}>
      <ParksMap />
      <StickyHeader
        transparent
        showClose
        navigation={navigation}
        title={text('app.actionpad.viewParks').replace('\n', ' ')}
      />
    </View>
  );
}
