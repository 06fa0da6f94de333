import { View } from 'react-native';
import { Button } from '@/app/components/buttons/Button';
import { BetaBadge } from '@/app/components/content/BetaBadge';
import { PopupContent } from '@/app/components/popup/PopupContent';
import { usePopup } from '@/app/components/popup/PopupProvider';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { type MapType, useMapState } from '@/app/core/mapState';
import { useText } from '@/app/i18n/texts';

interface Props {
  /** The popup stands above the sheets, so whoever opens it brings the ways on. */
  open: Record<MapType, () => void>;
}

/** Asks once which of a park's two maps shall open from now on. */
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
