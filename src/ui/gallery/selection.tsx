import { useState } from 'react';
import { View } from 'react-native';
import { CheckmarkBadge, FormCheckBox } from '../selection/FormCheckBox';
import { RadioList } from '../selection/RadioList';
import { Switch } from '../selection/Switch';

const row = { flexDirection: 'row', alignItems: 'center', gap: 18 } as const;

export function Boxes() {
  return (
    <View style={row}>
      <FormCheckBox />
      <FormCheckBox value />
      <CheckmarkBadge />
      <CheckmarkBadge size="s" />
    </View>
  );
}

export function Switches() {
  const [isOn, setIsOn] = useState(false);
  const [isMap, setIsMap] = useState(true);
  return (
    <View style={row}>
      <Switch aria-label="Messages" selected={isOn} onChange={setIsOn} />
      <Switch
        aria-label="Map"
        selected={isMap}
        onChange={setIsMap}
        iconLeft="list"
        iconRight="map"
        backgroundColor="light"
      />
    </View>
  );
}

export function Radios() {
  return (
    <RadioList
      title="When do you leave?"
      items={[
        { label: 'In the morning', labelRight: '6 to 12', value: 1, icon: 'light' },
        { label: 'In the afternoon', labelRight: '12 to 18', value: 2, icon: 'clock' },
        { label: 'In the evening', value: 3, icon: 'dark' },
      ]}
      initialPosition={2}
      onSelect={() => {}}
    />
  );
}
