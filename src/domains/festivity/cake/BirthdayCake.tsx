import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeIn, useAnimatedStyle } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { useGetHeaderHeight } from '@/ui/headers/useGetHeaderHeight';
import { Delay } from '@/ui/screen/Delay';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { SCREEN_CONTAINER_MAX_WIDTH } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useSound } from '../data/sounds';
import { useBirthday } from '../data/useBirthday';
import { Arrow } from './Arrow';
import { getWallHeight } from './BackgroundWall';
import { BlowBar } from './BlowBar';
import { CakeScene, FADE, useBurningFade } from './CakeScene';
import { Explainer, Success } from './CakeTexts';
import { DROP_IN } from './cakeMotion';
import { getStage } from './stage';
import { useBlowing } from './useBlowing';

/** Lets the guest blow out the candles with the microphone or with taps. */
export function BirthdayCake() {
  const text = useText();
  const { colors, space } = useTheme();
  const { width, height, insets } = useScreenSize();
  const headerHeight = useGetHeaderHeight(false, false, 50);
  const navigation = useNavigation();
  const { logEvent } = useMetrics();
  const { play } = useSound();
  const { currentBirthday, setBirthdayGamePlayed } = useBirthday();
  const game = useBlowing();
  const { isBurning, appear, hasMicrophone } = game;

  useEffect(
    () => logEvent('BirthdayCurrentStep', { step: 5, screen_name: 'BirthdayCake' }),
    [logEvent],
  );
  // Plays a sound when the cake falls onto the table, and another one when the mascot falls into
  // the cake.
  const sound = useEffectEvent(() =>
    play({
      sounds: [
        isBurning
          ? { sound: 'cakeFalling', volume: 0.8 }
          : { sound: 'cakeShplut', volume: 0.4, delay: DROP_IN },
      ],
    }),
  );
  useEffect(() => sound(), [isBurning]);

  const bodyHeight = height - headerHeight;
  const stage = getStage({ width, height: bodyHeight - insets.bottom });
  const sceneHeight = (stage.height - stage.lift) * stage.scale;
  const barWidth = Math.min(width - 2 * space.l, SCREEN_CONTAINER_MAX_WIDTH);

  // The arrow starts at the end of the text and points to the phone's lower edge.
  const [lineEnd, setLineEnd] = useState(width);
  const [wordsHeight, setWordsHeight] = useState(bodyHeight);
  const arrowTop = sceneHeight + wordsHeight - 10;
  const arrowHeight = bodyHeight - arrowTop - space.xl;
  const fade = useBurningFade(game);
  const bar = useAnimatedStyle(() => ({ opacity: appear.get() }));

  const celebrate = () => {
    if (currentBirthday) setBirthdayGamePlayed({ birthday: currentBirthday, played: true });
    logEvent('BirthdayFlowComplete');
    navigation.navigate('BottomTabs');
  };

  const explainer = (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => setWordsHeight(layout.height)}
      style={fade}
    >
      <Explainer hasMicrophone={hasMicrophone} onLineEnd={setLineEnd} />
    </Animated.View>
  );

  return (
    <ScreenContainer style={{ backgroundColor: colors.white }}>
      <View style={{ flex: 1, marginTop: headerHeight, overflow: 'hidden' }}>
        <View
          style={{
            position: 'absolute',
            width: '100%',
            height: (getWallHeight(stage.cakeHeight) - stage.lift) * stage.scale,
            backgroundColor: colors.canvas,
          }}
        />
        <Pressable
          testID="cake"
          role="button"
          aria-label={text('app.festivities.birthday.cake.explainer.textLineOneAlt').replaceAll(
            '*',
            '',
          )}
          onPressIn={game.tap}
          // Screen readers trigger only `onPress`. A finger triggers both events, but they count as
          // one tap, because the second event only restarts the effect of the first.
          onPress={game.tap}
          disabled={!isBurning}
          style={{ height: sceneHeight, alignItems: 'center' }}
        >
          <CakeScene stage={stage} game={game} age={currentBirthday?.age} />
        </Pressable>
        {isBurning ? (
          explainer
        ) : (
          <Delay ms={FADE} placeholder={explainer}>
            <Success onPress={celebrate} />
          </Delay>
        )}
        <Animated.View style={[{ alignSelf: 'center', marginTop: space.xxl }, fade]}>
          <Animated.View style={bar}>
            <BlowBar width={barWidth} blowProgress={game.blowProgress} />
          </Animated.View>
        </Animated.View>
        {hasMicrophone && arrowHeight > 0 && (
          <Animated.View
            entering={FadeIn}
            style={{ position: 'absolute', left: lineEnd, top: arrowTop, pointerEvents: 'none' }}
          >
            <Animated.View style={fade}>
              <Arrow height={arrowHeight} />
            </Animated.View>
          </Animated.View>
        )}
      </View>
      <View style={{ position: 'absolute', top: 0, left: 0, right: 0 }}>
        <StickyHeader
          title={text('app.festivities.birthday.cake.title')}
          showClose
          onClose={() => navigation.navigate('BottomTabs')}
        />
      </View>
    </ScreenContainer>
  );
}
