import { navigateAsync } from '@/core/navigation';
import { IDENTIFIER_LATITUDE_INDEX, IDENTIFIER_LONGITUDE_INDEX } from '@/domains/device/background';
import { TextField } from '@/ui/forms/TextField';
import { GeofenceList } from '../components/GeofenceList';
import type { Section } from '../components/Sections';
import { useConfirm } from '../components/useConfirm';
import { useOverSheet } from '../components/useOverSheet';
import type { DeviceState } from '../data/deviceState';
import { testPlace, useTestGeofences } from '../data/testGeofences';

/**
 * Returns the section that adds and removes geofences. Testers use them to test the notification on
 * arrival.
 */
export function useGeofenceSection(device: DeviceState): Section {
  const confirm = useConfirm();
  const over = useOverSheet();
  const fences = useTestGeofences(device.refresh);
  const { customRadius, radius } = fences;
  const records = device.registeredGeofences;

  const showMap = (id: string) => {
    const parts = id.split('|').map(Number);
    const coordinate = {
      latitude: parts[IDENTIFIER_LATITUDE_INDEX] ?? 0,
      longitude: parts[IDENTIFIER_LONGITUDE_INDEX] ?? 0,
    };
    const params = {
      coordinate,
      radius: records.find(record => record.id === id)?.radius ?? radius,
    };
    over(() => navigateAsync('CoordinateViewMap', params))();
  };
  const list = (
    title: string,
    entries: { id: string; details?: string[] }[],
    withRecord: boolean,
  ) =>
    records.length > 0 && (
      <GeofenceList
        key={title}
        title={title}
        fences={entries}
        showMap={showMap}
        remove={id =>
          confirm('Are you sure to delete this geofence?', '', () => fences.remove(id, withRecord))
        }
      />
    );

  return {
    title: 'Geofences',
    entries: [
      ['Location permission', fences.currentPermission],
      <TextField
        key="radius"
        isValid
        aria-label="Custom radius"
        placeholder="Custom radius"
        keyboardType="numeric"
        value={customRadius === undefined ? '' : String(customRadius)}
        onChangeText={text => fences.setCustomRadius(Number.parseFloat(text) || 0)}
      />,
      {
        button: `Add testing geofence around me (${radius}m radius)`,
        press: fences.addHere,
      },
      {
        button: `Add testing geofence around ${testPlace.name} (${radius}m radius)`,
        press: fences.addTestPlace,
      },
      {
        button: 'Remove all geofences',
        press: () => confirm('Are you sure to delete all geofences?', '', fences.removeAll),
      },
      list(
        'Registered geofences:',
        records.map(record => ({
          id: record.id,
          details: [
            `Radius: ${record.radius}`,
            `Arrival notification triggered: ${record.arrivalNotificationTriggered}`,
            `Departure notification triggered: ${record.departureNotificationTriggered}`,
          ],
        })),
        true,
      ),
      list(
        'Natively registered fences:',
        device.nativelyRegisteredGeofences.map(id => ({ id })),
        false,
      ),
    ],
  };
}
