import { useUser } from '@/session/userContext';
import { ParticleRain } from './ParticleRain';
import { ENDLESS } from './particle';
import { snowflake } from './snowflake';

const dot = {
  path: 'M100 100m-75 0a75 75 0 1 0 150 0a75 75 0 1 0-150 0',
  srcWidth: 100,
  srcHeight: 100,
  reach: 0.75,
};

interface Props {
  delay?: number;
  infinite?: boolean;
  isStopped?: boolean;
}

/** Shows falling snow, except in demo builds. */
export function Snow({ delay, infinite = false, isStopped }: Props) {
  const { demoMode } = useUser();
  if (demoMode) return null;
  return (
    <ParticleRain
      festivity="snow"
      svgPaths={[dot, snowflake]}
      svgColors={['snow', '#D4D8DA']}
      numberOfParticles={20}
      duration={infinite ? ENDLESS : 3000}
      delay={delay}
      isStopped={isStopped}
    />
  );
}
