import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { FormControl } from '@/ui/forms/FormControl';
import { PopupContent } from '@/ui/popup/PopupContent';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  /** Adds a marker at the accommodation with this number, and moves no existing marker. */
  onMoveAccommodation(number: string): void;
  onDraggableToggle(): void;
  onShowAssumptionsToggle(): void;
  onCompassToggle(): void;
}

/** Shows tools for testers who check the positions on the interactive map. */
export function DebugShakePopup({ onMoveAccommodation, ...toggles }: Props) {
  const { space } = useTheme();
  const [number, setNumber] = useState('');
  const buttons = [
    ['Move accommodation', () => onMoveAccommodation(number), number === ''],
    ['Toggle draggable markers', toggles.onDraggableToggle],
    ['Toggle assumptions', toggles.onShowAssumptionsToggle],
    ['Toggle compass', toggles.onCompassToggle],
  ] as const;
  return (
    <PopupContent title="Map configurator" showClose>
      <View style={{ gap: space.m }}>
        <FormControl
          label="Accommodation number"
          keyboardType="numeric"
          value={number}
          onChangeText={setNumber}
          isValid={number !== ''}
        />
        {buttons.map(([label, press, disabled]) => (
          <Button key={label} disabled={disabled} onPress={press}>
            <Button.Text>{label}</Button.Text>
          </Button>
        ))}
      </View>
    </PopupContent>
  );
}
