import type { ReactNode } from 'react';
import iconOrlimont from '@/app/assets/images/app-icon-orx.png';
import iconQuisbeck from '@/app/assets/images/app-icon-qzb.png';
import iconTovema from '@/app/assets/images/app-icon-tvk.png';
import { TovemaImage } from '@/app/components/images/TovemaImage';
import { useBrand } from '@/app/components/theme/ThemeProvider';
import { getHasOwnApp } from '../rules/ownApp';

const icons = {
  'app-icon-tvk': iconTovema,
  'app-icon-orx': iconOrlimont,
  'app-icon-qzb': iconQuisbeck,
};

/** Whether another app serves the park, with that app's icon to show. */
export function useHasOwnApp(parkCode?: string | null) {
  const { brand } = useBrand();
  const { appIcon: name, ...info } = getHasOwnApp(brand, parkCode);
  const appIcon: ReactNode = name && (
    <TovemaImage localSource={icons[name]} style={{ width: 48, height: 48, borderRadius: 8 }} />
  );
  return { ...info, appIcon };
}
