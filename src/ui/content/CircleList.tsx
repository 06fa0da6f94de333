import { useId } from 'react';
import { View } from 'react-native';
import { Circle, Defs, Line, LinearGradient, Stop, Svg } from 'react-native-svg';
import { CustomIcon, type IconName } from '../icons/CustomIcon';
import { useScreenSize } from '../screen/useScreenSize';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';
import { useLineGradient } from '../theme/useLineGradient';

interface CircleItem {
  title: string;
  subtitle?: string;
  /** Shown in the circle instead of the number. */
  icon?: IconName;
}

interface TextOptions {
  /** Makes the subtitle bold instead of the title. */
  swapBoldLine?: boolean;
  /** Renders `*bold*` text and line breaks. */
  useParser?: boolean;
}

interface CircleListProps extends TextOptions {
  items: CircleItem[];
  /** Connects the circles with a dashed line. */
  showDash?: boolean;
  /** Height of each row, in points. */
  customHeight?: number;
}

/** Lists steps, each with its number or an icon in a circle. */
export function CircleList({ items, showDash = true, customHeight, ...texts }: CircleListProps) {
  const { colors, space, fontSizes } = useTheme();
  const { width } = useScreenSize();
  const spare = width > 400 ? space.l : space.xxl;
  const rowHeight = customHeight ?? 3 * fontSizes.m.lineHeight + spare;
  const lineLength = (items.length - 0.5) * rowHeight;

  return (
    <View
      role="list"
      style={
        showDash
          ? { minHeight: items.length * rowHeight, justifyContent: 'space-between' }
          : { gap: space.xxl }
      }
    >
      {showDash && (
        <Svg width={2} height={lineLength + 2} style={{ position: 'absolute', left: 20 }}>
          <Line
            x1={1}
            x2={1}
            y1={2}
            y2={2 + lineLength}
            stroke={colors.light}
            strokeWidth={2.5}
            strokeDasharray="3 2.5"
          />
        </Svg>
      )}
      {items.map((item, index) => (
        <CircleListItem key={index} item={item} number={index + 1} {...texts} />
      ))}
    </View>
  );
}

interface CircleListItemProps extends TextOptions {
  item?: CircleItem;
  number: number;
}

export function CircleListItem({
  item,
  number,
  swapBoldLine = false,
  useParser = false,
}: CircleListItemProps) {
  const { space } = useTheme();
  if (!item) return null;
  const { title, subtitle, icon } = item;
  return (
    <View
      role="listitem"
      style={{
        flexDirection: 'row',
        alignItems: title && subtitle ? 'flex-start' : 'center',
        gap: space.m,
      }}
    >
      <NumberCircle size={40} number={number} icon={icon} />
      <View style={{ flex: 1 }}>
        {title && (
          <Text
            useParser={useParser}
            bold={!swapBoldLine && !useParser}
            color={swapBoldLine ? 'gray' : 'black'}
          >
            {title}
          </Text>
        )}
        {subtitle && (
          <Text
            useParser={useParser}
            bold={swapBoldLine}
            color={swapBoldLine ? 'black' : 'gray'}
            numberOfLines={5}
          >
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

interface NumberCircleProps {
  size: number;
  number?: number;
  icon?: IconName;
}

export function NumberCircle({ size, number, icon }: NumberCircleProps) {
  const id = useId();
  const [start, middle, end] = useLineGradient();
  const { colors } = useTheme();
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <Svg width={size} height={size} viewBox="0 0 42 42" style={{ position: 'absolute' }}>
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={1} y1={1} x2={41} y2={41}>
            <Stop offset={0} stopColor={start} />
            <Stop offset={0.495} stopColor={middle} />
            <Stop offset={1} stopColor={end} />
          </LinearGradient>
        </Defs>
        <Circle
          cx={21}
          cy={21}
          r={20}
          fill={colors.white}
          stroke={`url(#${id})`}
          strokeWidth={1.5}
        />
      </Svg>
      {icon ? (
        <CustomIcon name={icon} size="l" color="primary" />
      ) : (
        <Text type="title" size="l" bold color="primary" style={{ top: 2, left: 1 }}>
          {number}
        </Text>
      )}
    </View>
  );
}
