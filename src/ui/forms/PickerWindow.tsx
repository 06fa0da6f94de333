import type { ReactNode } from 'react';
import { Modal, View } from 'react-native';
import { useText } from '@/i18n/texts';
import { Button } from '../buttons/Button';
import { Popup } from '../popup/Popup';
import { useScreenSize } from '../screen/useScreenSize';
import { useTheme } from '../theme/ThemeProvider';

interface Props {
  /** Name of the selected value, for screen readers. */
  name?: string;
  /** Wheel with the values. */
  children: ReactNode;
  onPick: () => void;
  onClose: () => void;
}

/**
 * Shows a wheel in a popup, above everything else on the screen. The parent must remove the popup
 * after `onPick` or `onClose`.
 */
export function PickerWindow({ name, children, onPick, onClose }: Props) {
  const { colors, space } = useTheme();
  const { width } = useScreenSize();
  const text = useText();
  // The German labels of the buttons don't fit on narrow phones with the normal padding.
  const look = { borderRadius: 40, paddingHorizontal: width < 400 ? space.m : space.xl };

  return (
    <Modal
      transparent
      aria-label={name}
      animationType="fade"
      statusBarTranslucent
      onRequestClose={onClose}
    >
      <Popup>
        {children}
        <View
          style={{ flexDirection: 'row', justifyContent: 'space-between', paddingTop: space.l }}
        >
          <Button
            onPress={onClose}
            style={[
              look,
              { backgroundColor: 'transparent', borderWidth: 1, borderColor: colors.light },
            ]}
          >
            <Button.Text type="title" color="gray">
              {text('app.general.cancel')}
            </Button.Text>
          </Button>
          <Button onPress={onPick} style={[look, { backgroundColor: colors.secondary }]}>
            <Button.Text type="title" color="white">
              {text('app.forms.labels.pick')}
            </Button.Text>
          </Button>
        </View>
      </Popup>
    </Modal>
  );
}
