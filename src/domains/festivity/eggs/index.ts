export { Egg } from './Egg';
export { EggAdded } from './EggAdded';
export { EggCollection } from './EggCollection';
export { EggsConfirmationScreen } from './EggsConfirmationScreen';
