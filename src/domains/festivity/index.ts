export { SoundProvider } from './data/sounds';
export { Balloons, EggCollection, ParticleRain, Snow } from './overlays';
export { birthdayColors } from './rules/birthdayColors';
export {
  BirthdayCake,
  BirthdayCelebration,
  EggAdded,
  EggsConfirmationScreen,
  MakeAWishConfirmation,
  MakeAWishResult,
  MicPermission,
  WishingTree,
} from './screens';
