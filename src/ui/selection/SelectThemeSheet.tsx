import { useContext } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { APPEARANCE_MODE_PREVIOUS } from '@/core/storageKeys';
import { useText } from '@/i18n/texts';
import { storage } from '@/platform/storage';
import { ListItems } from '../lists/ListItems';
import { Column } from '../screen/Column';
import { type AppearanceMode, useChangeAppearanceMode } from '../theme/appearance';
import { FestivityContext } from '../theme/festivities';
import { useTheme } from '../theme/ThemeProvider';
import { FormCheckBox } from './FormCheckBox';
import { RadioList } from './RadioList';

const modes: AppearanceMode[] = ['light', 'dark', 'auto'];

/** Lets the guest select the appearance, and switch off the festive decorations. */
export function SelectThemeSheet() {
  const { space } = useTheme();
  const text = useText();
  const { appearanceMode = 'auto', changeAppearanceMode } = useChangeAppearanceMode();
  const { festivities, festivitiesDisabled, hasFestivities, setFestivitiesDisabled } =
    useContext(FestivityContext);
  const { logEvent } = useMetrics();
  const darkLabel = festivities.christmas ? 'app.appearance.dark.christmas' : 'app.appearance.dark';

  const select = (mode: AppearanceMode) => {
    changeAppearanceMode(mode);
    // At Christmas, the app switches to dark mode, and restores the earlier appearance afterwards.
    // Deletes this earlier appearance, so that the guest's new selection stays.
    storage.remove(APPEARANCE_MODE_PREVIOUS);
  };
  const toggleFestivities = () => {
    setFestivitiesDisabled(!festivitiesDisabled);
    logEvent('FestivityToggle', { toggle_status: festivitiesDisabled ? 'on' : 'off' });
  };

  return (
    <Column>
      <View style={{ marginHorizontal: space.l, marginTop: space.m }}>
        <RadioList
          initialPosition={modes.indexOf(appearanceMode) + 1 || modes.length}
          onSelect={select}
          items={[
            {
              label: text('app.appearance.light'),
              value: 'light',
              icon: 'light',
              iconColor: 'primary',
            },
            {
              label: text(darkLabel),
              value: 'dark',
              icon: 'dark',
              iconColor: 'primary',
              testId: 'theme-dark',
            },
            {
              label: text('app.appearance.auto'),
              value: 'auto',
              icon: 'auto-darkmode',
              iconColor: 'primary',
              testId: 'theme-auto',
            },
          ]}
        />
        {hasFestivities && (
          <ListItems
            style={{ marginTop: space.s }}
            items={[
              {
                id: 'show-festivities',
                icon: 'holiday',
                title: text('app.appearance.festivities.title'),
                subtitle: text('app.appearance.festivities.text'),
                right: () => <FormCheckBox value={!festivitiesDisabled} />,
                role: 'checkbox',
                checked: !festivitiesDisabled,
                onPress: toggleFestivities,
              },
            ]}
          />
        )}
      </View>
    </Column>
  );
}
