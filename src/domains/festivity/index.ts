export { useAppSettings } from './data/appSettings';
export { snowAtom } from './data/snow';
export { SoundProvider } from './data/sounds';
export { useBirthday } from './data/useBirthday';
export { FestivityProvider } from './FestivityProvider';
export {
  Balloons,
  BirthdayBanners,
  BirthdayBunting,
  EggCollection,
  ParticleRain,
  Snow,
  WishingTreeBanner,
} from './parts';
export { useFestivityScreens } from './routes';
export { birthdayColors } from './rules/birthdayColors';
export { useWishingTree } from './wishes/useWishingTree';
