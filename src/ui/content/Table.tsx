import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TovemaPressable } from '../buttons/TovemaPressable';
import { Shadow } from '../effects/Shadow';
import { ItemDivider } from '../lists/ListItems';
import { Text } from '../text/Text';
import { BASELINE_INSET } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';

export interface TableItem {
  label: string;
  value?: string;
  /** Rendered instead of the value. */
  valueElement?: ReactNode;
  onValuePress?: () => void;
  showDividerBelow?: boolean;
}

interface Props {
  title?: string;
  items: TableItem[];
  boldLabel?: boolean;
  /** Limits the label to 60 % of the row's width. By default, the value has this limit instead. */
  flexlessLabel?: boolean;
  /** Content of a second card below the table. */
  children?: ReactNode;
  showChildrenDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Table({
  title,
  items,
  boldLabel = true,
  flexlessLabel = false,
  children,
  showChildrenDivider = false,
  style,
}: Props) {
  const { colors, space } = useTheme();
  const card: ViewStyle = {
    padding: space.l,
    paddingBottom: space.s,
    backgroundColor: colors.white,
  };
  const round = { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 };

  return (
    <View style={[{ marginVertical: space.l }, style]}>
      {title && (
        <Text type="title" size="l" bold role="heading" style={{ marginBottom: space.m }}>
          {title}
        </Text>
      )}
      <View style={{ marginHorizontal: -BASELINE_INSET }}>
        <Shadow>
          <View
            style={[card, { borderTopLeftRadius: 8, borderTopRightRadius: 8 }, !children && round]}
          >
            {items.map((item, index) => (
              <Row key={index} item={item} boldLabel={boldLabel} flexlessLabel={flexlessLabel} />
            ))}
          </View>
          {children && (
            <>
              {showChildrenDivider && <ItemDivider />}
              <View style={[card, round]}>{children}</View>
            </>
          )}
        </Shadow>
      </View>
    </View>
  );
}

interface RowProps {
  item: TableItem;
  boldLabel: boolean;
  flexlessLabel: boolean;
}

function Row({ item, boldLabel, flexlessLabel }: RowProps) {
  const { colors, space } = useTheme();
  const { label, value, valueElement, onValuePress, showDividerBelow } = item;
  // Limits the value to 60 % of the row, and the label gets the remaining width. With
  // `flexlessLabel`, the label is limited and the value gets the remaining width.
  const flexible = { flex: 1 };
  const natural = { maxWidth: '60%' } as const;
  const text = (
    <Text color={onValuePress ? 'tertiary' : 'dark'} style={{ lineHeight: 26, textAlign: 'right' }}>
      {value}
    </Text>
  );
  return (
    <>
      <View
        style={{
          flexDirection: 'row',
          justifyContent: 'space-between',
          gap: space.s,
          marginBottom: space.m,
        }}
      >
        <Text bold={boldLabel} style={[{ lineHeight: 26 }, flexlessLabel ? natural : flexible]}>
          {label}
        </Text>
        <View style={flexlessLabel ? flexible : natural}>
          {valueElement ??
            (onValuePress ? (
              <TovemaPressable onPress={onValuePress} hitSlop={9}>
                {text}
              </TovemaPressable>
            ) : (
              text
            ))}
        </View>
      </View>
      {showDividerBelow && (
        <View
          style={{
            height: 1,
            marginHorizontal: -space.l,
            marginTop: space.s,
            marginBottom: space.l,
            backgroundColor: colors.canvas,
          }}
        />
      )}
    </>
  );
}
