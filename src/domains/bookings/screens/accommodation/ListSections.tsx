import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Shadow } from '@/ui/effects/Shadow';
import { ItemDivider } from '@/ui/lists/ListItems';
import { BASELINE_INSET, spaceDefaults } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Shows each child as a section of a white card. Thin lines separate the sections. */
export function ListSections({
  children,
  style,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  const sections = Children.toArray(children);
  return (
    <View style={[{ marginHorizontal: -BASELINE_INSET }, style]}>
      {sections.map((section, index) => (
        <ListSectionSingle key={index} isFirst={index === 0} isLast={index === sections.length - 1}>
          {section}
        </ListSectionSingle>
      ))}
    </View>
  );
}

interface SectionProps {
  children: ReactNode;
  isFirst: boolean;
  isLast: boolean;
}

function ListSectionSingle({ children, isFirst, isLast }: SectionProps) {
  const { colors } = useTheme();
  const top = isFirst ? 12 : 0;
  const bottom = isLast ? 12 : 0;
  const section = (
    <View
      style={{
        padding: spaceDefaults.l,
        backgroundColor: colors.white,
        borderTopLeftRadius: top,
        borderTopRightRadius: top,
        borderBottomLeftRadius: bottom,
        borderBottomRightRadius: bottom,
      }}
    >
      {children}
    </View>
  );
  return isLast ? (
    <Shadow>{section}</Shadow>
  ) : (
    <>
      {section}
      <ItemDivider />
    </>
  );
}
