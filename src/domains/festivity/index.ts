export { useAppSettings } from './data/appSettings';
export { snowAtom } from './data/snow';
export { SoundProvider } from './data/sounds';
export { FestivityProvider } from './FestivityProvider';
export { Balloons, EggCollection, ParticleRain, Snow } from './overlays';
export { useFestivityScreens } from './routes';
export { birthdayColors } from './rules/birthdayColors';
export { useWishingTree, WishingTreeBanner } from './wishingTree';
