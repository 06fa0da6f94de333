import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { TopShade } from '@/ui/effects/TopShade';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { ParksMap } from './ParksMap';

export function ParksMapScreen() {
  const text = useText();
  const navigation = useNavigation();
  const { insets } = useScreenSize();
  return (
    <View style={{ flex: 1 }}>
      <ParksMap />
      <TopShade height={insets.top + 100} strength={0.55} />
      <StickyHeader
        transparent
        showClose
        navigation={navigation}
        title={text('app.actionpad.viewParks').replace('\n', ' ')}
      />
    </View>
  );
}
