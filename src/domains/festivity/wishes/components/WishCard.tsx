import { useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { format, useText } from '@/i18n/texts';
import { useGetReservation } from '@/records/reservation';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { Text } from '@/ui/text/Text';
import { BASELINE_INSET } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { nameOf } from '../data/nameOf';
import { useGetWish } from '../data/wish';
import { answerTo } from '../rules/news';

const stamps = {
  tree: require('@/assets/images/wishes/stamp_tree.svg'),
  bell: require('@/assets/images/wishes/stamp_bell.svg'),
};
const byHand: TextStyle = { fontFamily: 'Handwriting', fontWeight: 'normal' };
/** Distance between the lines of the paper, in points. */
const LINE = 26;
/** Colour of the text. It is dark in all themes, because the paper is always white. */
const INK = '#485962';
const RULE = '#D4D8DA';

interface Props {
  isPending: boolean;
  /** Replaces the text on the card, which is otherwise the guest’s wish or the reply to it. */
  selectedMessage?: string;
  /** Sample card for the debug menu. */
  mock?: { forWho: string; message: string } | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Shows the guest's wish, or the reply to it. */
export function WishCard({ isPending, selectedMessage, mock, style }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { data: wish } = useGetWish();
  const { data: booking } = useGetReservation({ includeMeta: false });
  const sender = nameOf(booking?.mainTenant);
  const name = mock?.forWho ?? ((isPending && wish?.author?.data?.for_who) || sender);
  const message = mock?.message ?? selectedMessage ?? (answerTo(wish) || wish?.message?.body) ?? '';
  const title = isPending
    ? text('app.festivities.christmas.wishingTree.confirmation.cardTitlePending')
    : text('app.festivities.christmas.wishingTree.confirmation.cardTitleResult');

  return (
    <View
      testID="wish-card"
      style={[
        {
          marginTop: -2 * space.xxl,
          marginHorizontal: -BASELINE_INSET,
          padding: space.xl,
          paddingBottom: space.xl + LINE,
          borderRadius: 20,
          backgroundColor: colors.trueBlack,
          transform: [{ rotate: isPending ? '-2deg' : '2deg' }],
        },
        style,
      ]}
    >
      <View style={{ flexDirection: 'row', marginBottom: space.s }}>
        <Text
          type="title"
          size="xl"
          color="canvas"
          role="heading"
          style={[byHand, { flex: 1, fontSize: 26 }]}
        >
          {format(title, name)}
        </Text>
        <TovemaImage
          localSource={stamps[isPending ? 'tree' : 'bell']}
          resizeMode="contain"
          style={{ width: 72, height: 96, top: -space.l, right: -space.l }}
        />
      </View>
      <LinedPaper>{message}</LinedPaper>
    </View>
  );
}

/** Shows a text on lined paper, with an empty line below it. */
function LinedPaper({ children }: { children: string }) {
  const [lines, setLines] = useState(0);
  return (
    <View>
      {Array.from({ length: lines + 1 }, (_, rule) => (
        <View
          key={rule}
          style={{
            position: 'absolute',
            left: 0,
            right: 0,
            bottom: (rule - 1) * LINE,
            height: LINE,
            borderBottomWidth: 1,
            borderBottomColor: RULE,
          }}
        />
      ))}
      <Text
        useParser
        useAutoLinking
        styleParsed={byHand}
        onLayout={({ nativeEvent }) => setLines(Math.floor(nativeEvent.layout.height / LINE))}
        style={[byHand, { color: INK, fontSize: 21, lineHeight: LINE }]}
      >
        {children}
      </Text>
    </View>
  );
}
