import { useState } from 'react';
import { useShakeMapConfigurator } from '@/domains/debug';
import { useTestSettings } from '@/records/demo/testSettings';
import { usePopup } from '@/ui/popup/PopupProvider';

const off = {
  /** Markers can be moved, and tell where they are dropped. */
  isDraggable: false,
  /** Facilities whose place nobody has measured have another colour. */
  showAssumptions: false,
  /** Every facility's card leads to the compass. */
  hasCompass: false,
};
export type MapTools = typeof off;

/** What developers switch on by a shake, until the map closes. */
export function useMapTools(): MapTools {
  const popup = usePopup();
  const { setMockedAccommodationNumber } = useTestSettings();
  const [tools, setTools] = useState(off);
  const toggle = (name: keyof MapTools) => () =>
    setTools(current => ({ ...current, [name]: !current[name] }));

  useShakeMapConfigurator({
    popup,
    onDraggableToggle: toggle('isDraggable'),
    onShowAssumptionsToggle: toggle('showAssumptions'),
    onCompassToggle: toggle('hasCompass'),
    onMoveAccommodation(number) {
      setMockedAccommodationNumber(number);
      popup.closePopup();
    },
  });
  return tools;
}
