import { View } from 'react-native';
import { type MapType, useMapState } from '@/core/mapState';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { BetaBadge } from '@/ui/content/BetaBadge';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  /**
   * Functions that open the printed map ("legacy") and the interactive map. The caller passes them,
   * because a popup can't open the bottom sheet with the printed map.
   */
  open: Record<MapType, () => void>;
}

/** Asks whether the app should open the printed or the interactive map from now on. */
export function MapTypePopup({ open }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { closePopup } = usePopup();
  const { setSelectedMapType } = useMapState();

  const choose = (type: MapType) => () => {
    setSelectedMapType(type);
    closePopup();
    open[type]();
  };
  const look = { marginTop: space.m, gap: space.s, backgroundColor: colors.secondary };
  return (
    <PopupContent
      title={text('app.interactivemap.beta.popup.title')}
      text={text('app.interactivemap.beta.popup.text')}
      showClose
    >
      <View style={{ marginTop: space.m }}>
        <Button testID="old-map" onPress={choose('legacy')} style={look}>
          <Button.Text type="title" color="white" testID="select-old-map">
            {text('app.interactivemap.beta.popup.cta.selectLegacy')}
          </Button.Text>
        </Button>
        <Button testID="new-map" onPress={choose('interactive')} style={look}>
          <Button.Text type="title" color="white">
            {text('app.interactivemap.beta.popup.cta.selectInteractive')}
          </Button.Text>
          <BetaBadge color="white" />
        </Button>
      </View>
    </PopupContent>
  );
}
