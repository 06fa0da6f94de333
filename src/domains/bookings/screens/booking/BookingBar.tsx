import { ActionBar, ActionButtonBar } from '@/ui/bars/ActionBar';
import { ParkHasOwnApp } from '../../components/ParkHasOwnApp';
import { useRebooking } from '../../data/useRebooking';

interface Props {
  parkCode?: string | null;
  hasOwnApp: boolean;
  /** With the height that the content above has to leave free. */
  onHeight: (height: number) => void;
}

/** The way on from a booking for which this app does nothing more. */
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
