import { ActionBar, ActionButtonBar } from '@/ui/bars/ActionBar';
import { ParkHasOwnApp } from '../../components/ParkHasOwnApp';
import { useRebooking } from '../../data/useRebooking';

interface Props {
  parkCode?: string | null;
  hasOwnApp: boolean;
  /** Receives the height of the bar, so that the content above leaves space for it. */
  onHeight: (height: number) => void;
}

/** Shows a button for booking again, or for opening the park's own app. */
export function BookingBar({ parkCode, hasOwnApp, onHeight }: Props) {
  const { label, rebook } = useRebooking(parkCode);
  if (!hasOwnApp) {
    return (
      <ActionButtonBar
        role="link"
        icon="exit-app"
        label={label}
        onPress={rebook}
        onHeight={onHeight}
      />
    );
  }
  return (
    <ActionBar onHeight={onHeight}>
      <ParkHasOwnApp parkCode={parkCode} />
    </ActionBar>
  );
}
