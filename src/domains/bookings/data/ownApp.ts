import iconOrlimont from '@/assets/images/app-icon-orx.png';
import iconQuisbeck from '@/assets/images/app-icon-qzb.png';
import iconTovema from '@/assets/images/app-icon-tvk.png';
import { brand } from '@/core/brand';
import { getHasOwnApp } from '@/records/rules/ownApp';

const icons = {
  'app-icon-tvk': iconTovema,
  'app-icon-orx': iconOrlimont,
  'app-icon-qzb': iconQuisbeck,
};

/** Returns whether the park has its own app, and that app's icon. */
export function useHasOwnApp(parkCode?: string | null) {
  const { appIcon, ...info } = getHasOwnApp(brand, parkCode);
  return { ...info, appIcon: appIcon && icons[appIcon] };
}
