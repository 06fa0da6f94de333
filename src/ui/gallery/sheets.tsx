import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../buttons/Button';
import { FormControl } from '../forms/FormControl';
import { PopupContent } from '../popup/PopupContent';
import { SelectThemeSheet } from '../selection/SelectThemeSheet';
import { useBottomSheet, useSheetOpener } from '../sheet/BottomSheetProvider';
import type { BottomSheetConfig } from '../sheet/config';
import { Text } from '../text/Text';

function Short() {
  const { closeBottomSheet } = useBottomSheet();
  const [isLong, setIsLong] = useState(false);
  return (
    <View style={{ padding: 18, gap: 18 }}>
      <Text color="dark">Your house is ready from 15:00. Shall we send you a message?</Text>
      {isLong && <FormControl label="Phone number" optional isValid />}
      <Button onPress={() => setIsLong(!isLong)}>
        <Button.Text>{isLong ? 'Show less' : 'Show more'}</Button.Text>
      </Button>
      <Button type="secondary" onPress={closeBottomSheet}>
        <Button.Text>Done</Button.Text>
      </Button>
    </View>
  );
}

function Long() {
  return (
    <View style={{ padding: 18, gap: 18 }}>
      {Array.from({ length: 30 }, (_, index) => (
        <Text key={index} color="dark">
          {`${index + 1}. Leave the house as you would like to find it.`}
        </Text>
      ))}
    </View>
  );
}

function Full() {
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <Text center>In the middle of the whole height</Text>
    </View>
  );
}

function Busy() {
  const { setCloseable } = useBottomSheet();
  useEffect(() => {
    setCloseable(false);
    const timer = setTimeout(() => setCloseable(true), 3000);
    return () => clearTimeout(timer);
  }, [setCloseable]);
  return <Text style={{ padding: 36 }}>It can’t be closed for three seconds</Text>;
}

const sheets: Record<string, BottomSheetConfig> = {
  'As high as its content': { title: 'Arrival', component: Short, key: 'gallery-short' },
  'More than fits': { title: 'House rules', component: Long },
  'Full height': { title: 'Park map', component: Full, fullHeight: true, panHandleOnly: true },
  Appearance: { title: 'Appearance', component: SelectThemeSheet, backgroundColor: 'canvas' },
  'Held open': { title: 'Signing in', component: Busy },
  'Needs a connection': {
    title: 'Sign in',
    component: Short,
    verifyNetworkBeforeOpening: true,
    noNetworkPopupContent: <PopupContent title="No connection" text="Try again later" showClose />,
  },
};

export function Sheets() {
  const openBottomSheet = useSheetOpener();
  return (
    <View style={{ gap: 12 }}>
      {Object.entries(sheets).map(([name, config]) => (
        <Button key={name} onPress={() => openBottomSheet(config)}>
          <Button.Text>{name}</Button.Text>
        </Button>
      ))}
    </View>
  );
}
