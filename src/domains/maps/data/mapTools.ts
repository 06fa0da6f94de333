import { useState } from 'react';
import { useShakeMapConfigurator } from '@/domains/debug';
import { useTestSettings } from '@/records/demo/testSettings';
import { usePopup } from '@/ui/popup/PopupProvider';

const off = {
  /** Lets developers drag markers, and shows their new coordinates. */
  isDraggable: false,
  /** Shows facilities with estimated coordinates in another colour. */
  showAssumptions: false,
  /** Adds a button to each facility's card that opens the compass. */
  hasCompass: false,
};
export type MapTools = typeof off;

/**
 * Returns the developer options of the map. Shaking the phone opens their menu, and closing the map
 * resets them.
 */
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
