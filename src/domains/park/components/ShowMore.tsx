import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';

interface Props {
  label: string;
  onPress: () => void;
  testID: string;
}

/** Shows a link below a row of cards that opens the complete list. */
export const ShowMore = ({ label, ...rest }: Props) => (
  <TovemaPressable
    {...rest}
    hitSlop={9}
    activeOpacity={0.8}
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: 3,
      marginTop: -space.m,
    }}
  >
    <Text type="title" bold color="tertiary" style={{ lineHeight: 26 }}>
      {label}
    </Text>
    <CustomIcon name="chevron-right" color="tertiary" />
  </TovemaPressable>
);
