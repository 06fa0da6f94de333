import { useContext } from 'react';
import { Platform } from 'react-native';
import { useAtom } from '@/core/atom';
import { navigateAsync } from '@/core/navigation';
import {
  Balloons,
  birthdayColors,
  EggCollection,
  ParticleRain,
  Snow,
  snowAtom,
} from '@/domains/festivity';
import { deviceInfo } from '@/platform/deviceInfo';
import { FestivityContext } from '@/ui/theme/festivities';

/** False on older Android phones, where the falling snow and hearts would stutter. */
const canRain = Platform.OS !== 'android' || (deviceInfo.apiLevel ?? 0) > 28;

const heart = {
  path: 'M11 22C4 16 0 12.2 0 7.2A6.2 6.2 0 0 1 11 3.4 6.2 6.2 0 0 1 22 7.2C22 12.2 18 16 11 22Z',
  srcWidth: 22,
  srcHeight: 22,
  origin: { x: 11, y: 22 },
};
const dot = {
  path: 'M0 25a25 25 0 1 0 50 0a25 25 0 1 0-50 0Z',
  srcWidth: 50,
  srcHeight: 50,
  origin: { x: 25, y: 25 },
};

/** Shows snow, hearts or confetti behind the tab bar during a festivity. */
export function FestiveRain() {
  const { festivities, showBirthdayDecorations } = useContext(FestivityContext);
  const snows = useAtom(snowAtom);
  return (
    <>
      {festivities.snow && canRain && <Snow delay={2500} isStopped={!snows} />}
      {festivities.valentine && canRain && (
        <ParticleRain
          festivity="valentine"
          svgPaths={[heart]}
          svgColors={['#F74923', '#ffd2c8', '#ad3219', '#ffa492']}
          sizeFactor={Platform.OS === 'android' ? 2.5 : 2}
          numberOfParticles={14}
          duration={4000}
          withBlur={false}
        />
      )}
      {festivities.easter && <EggCollection />}
      {showBirthdayDecorations && (
        <ParticleRain
          festivity="birthday"
          svgPaths={[dot]}
          svgColors={birthdayColors}
          sizeFactor={1}
          numberOfParticles={28}
          duration={1600}
          withBlur={false}
        />
      )}
    </>
  );
}

/**
 * Shows balloons above the whole app. When they have disappeared, it opens the birthday
 * celebration.
 */
export function BirthdayBalloons() {
  const { ballooning, setBallooning } = useContext(FestivityContext);
  if (!ballooning) return null;
  const end = () => {
    setBallooning(false);
    void navigateAsync('BirthdayCelebration');
  };
  return <Balloons onEnd={end} />;
}
