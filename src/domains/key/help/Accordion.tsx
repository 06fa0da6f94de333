import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { Shadow } from '@/ui/effects/Shadow';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { ItemDivider } from '@/ui/lists/ListItems';
import { ease } from '@/ui/motion/animations';
import { BlockTitle } from '@/ui/text/BlockTitle';
import { Text } from '@/ui/text/Text';
import { BASELINE_INSET } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { OutlinedButton } from './OutlinedButton';

export interface AccordionEntry {
  id: string;
  title: string;
  text: string;
  cta?: { buttonText: string; buttonIcon: IconName; onPress: () => void }[];
}

interface Props {
  items: AccordionEntry[];
  title?: string;
  /** Makes the rows slightly wider than the title above them. */
  useBaseLineInset?: boolean;
}

/** Lists questions. A tap on a question shows its answer. */
export function Accordion({ items, title, useBaseLineInset = true }: Props) {
  const { space } = useTheme();
  if (items.length === 0) return null;
  return (
    <View style={{ marginVertical: space.l }}>
      {title && <BlockTitle style={{ marginBottom: space.m }}>{title}</BlockTitle>}
      <View style={{ marginHorizontal: useBaseLineInset ? -BASELINE_INSET : 0 }}>
        {items.map((item, index) => (
          <AccordionSingle
            key={item.id}
            item={item}
            isFirst={index === 0}
            isLast={index === items.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

const unfold = FadeIn.duration(240).easing(ease);
const fold = FadeOut.duration(200).easing(ease);
const slide = LinearTransition.duration(200);

interface SingleProps {
  item: AccordionEntry;
  isFirst: boolean;
  isLast: boolean;
}

function AccordionSingle({ item, isFirst, isLast }: SingleProps) {
  const { colors, space } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const row = (
    <View
      style={{
        backgroundColor: colors.white,
        borderTopLeftRadius: isFirst ? 12 : 0,
        borderTopRightRadius: isFirst ? 12 : 0,
        borderBottomLeftRadius: isLast ? 12 : 0,
        borderBottomRightRadius: isLast ? 12 : 0,
        overflow: 'hidden',
      }}
    >
      <TovemaPressable
        testID={item.id}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: space.m,
          paddingHorizontal: space.l,
          paddingVertical: space.xl,
        }}
      >
        <Text bold style={{ flex: 1 }}>
          {item.title}
        </Text>
        <CustomIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size="s" color="tertiary" />
      </TovemaPressable>
      {isOpen && (
        <Animated.View
          entering={unfold}
          exiting={fold}
          style={{ paddingHorizontal: space.l, paddingBottom: space.xl }}
        >
          <Text color="gray" useParser>
            {item.text}
          </Text>
          {item.cta && (
            <View
              style={{ flexDirection: 'row', flexWrap: 'wrap', gap: space.m, marginTop: space.l }}
            >
              {item.cta.map(({ buttonText, buttonIcon, onPress }) => (
                <OutlinedButton
                  key={buttonText}
                  icon={buttonIcon}
                  label={buttonText}
                  onPress={onPress}
                  style={{ paddingHorizontal: space.l }}
                />
              ))}
            </View>
          )}
        </Animated.View>
      )}
    </View>
  );
  return (
    <Animated.View layout={slide}>
      {isLast ? <Shadow>{row}</Shadow> : row}
      {!isLast && <ItemDivider />}
    </Animated.View>
  );
}
