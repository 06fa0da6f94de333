import { View } from 'react-native';
import { icons } from '@/assets/icons';
import { CustomIcon, DotBadge, type IconName, type IconSize, iconSizes } from '../icons/CustomIcon';
import { Text } from '../text/Text';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;

export function Sizes() {
  return (
    <View style={row}>
      {(Object.keys(iconSizes) as IconSize[]).map(size => (
        <CustomIcon key={size} name="accommodation" size={size} color="primary" />
      ))}
    </View>
  );
}

export function Badges() {
  return (
    <View style={row}>
      <CustomIcon name="notification-inactive" showBadge backgroundColorParent="canvas" />
      <DotBadge />
      <DotBadge color="green" />
      <DotBadge borderSize={2} style={{ borderColor: 'white' }} />
      <DotBadge color="green" icon="check-mark" />
      <DotBadge icon="exclamation-mark" />
    </View>
  );
}

export function AllIcons() {
  return (
    <View style={row}>
      {(Object.keys(icons) as IconName[]).map(name => (
        <View key={name} style={{ width: 76, alignItems: 'center', gap: 6 }}>
          <CustomIcon name={name} size="xl" />
          <Text size="s" color="gray" numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}
