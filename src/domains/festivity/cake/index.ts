export { BirthdayCake } from './BirthdayCake';
export { BirthdayCelebration } from './BirthdayCelebration';
export { MicPermission } from './MicPermission';
