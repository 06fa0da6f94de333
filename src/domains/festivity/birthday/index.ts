export { Balloons } from './Balloons';
export { BirthdayBanners } from './BirthdayBanners';
export { BirthdayBunting } from './Bunting';
