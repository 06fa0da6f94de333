import { useContext } from 'react';
import { useCurrentPermissions } from '@/domains/device';
import { useCulture } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import type { ListItem } from '@/ui/lists/ListItem';
import { SelectThemeSheet } from '@/ui/selection/SelectThemeSheet';
import { useChangeAppearanceMode } from '@/ui/theme/appearance';
import { FestivityContext } from '@/ui/theme/festivities';
import { SelectLanguageSheet } from './SelectLanguageSheet';
import { useMapTypeRow } from './useMapTypeRow';

/** What the guest can set, in its order. */
export function useSettings(): (ListItem & { id: string })[] {
  const text = useText();
  const { languageCode } = useCulture();
  const { appearanceMode = 'auto' } = useChangeAppearanceMode();
  const { festivities, hasFestivities } = useContext(FestivityContext);
  const { currentPermission = 'none' } = useCurrentPermissions();
  const allowed = currentPermission === 'blocked' ? 'none' : currentPermission;
  const isStarryNight = appearanceMode === 'dark' && festivities.christmas;

  const mapType = useMapTypeRow();

  return [
    {
      id: 'language',
      icon: 'language',
      title: text('app.profile.language'),
      subtitle: languageCode && text(`app.onboarding.selectlanguage.${languageCode}`),
      testId: 'language',
      bottomSheet: {
        key: 'language',
        title: text('app.profile.language'),
        backgroundColor: 'canvas',
        component: SelectLanguageSheet,
      },
    },
    {
      id: 'location-services',
      icon: 'distance',
      title: text('app.profile.locationServices'),
      subtitle: text(`app.permissions.location.${allowed}`),
      navigateTo: 'LocationServicesOverlay',
    },
    {
      id: 'theme',
      icon: 'appearance',
      title: text('app.appearance.title'),
      subtitle: text(
        isStarryNight ? 'app.appearance.dark.christmas' : `app.appearance.${appearanceMode}`,
      ),
      testId: 'appearance-selector',
      bottomSheet: {
        // With a festivity the sheet has a row more, and heights are remembered.
        key: hasFestivities ? 'appearance-festivities' : 'appearance',
        title: text('app.appearance.title'),
        backgroundColor: 'canvas',
        component: SelectThemeSheet,
      },
    },
    ...mapType,
  ];
}
