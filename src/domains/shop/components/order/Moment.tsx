import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { DateSelector } from '@/ui/booking/DateSelector';
import { FormButton } from '@/ui/booking/FormButton';
import { TimeSlotSelector } from '@/ui/booking/TimeSlotSelector';
import { useTileWidth } from '@/ui/booking/useTileWidth';
import { Text } from '@/ui/text/Text';
import { BASELINE_INSET } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { useGetShopAvailability } from '../../data/checkout';
import { useEuros } from '../../data/useEuros';
import type { DeliverMethod, getSlotsOfDay } from '../../rules/order';

interface MethodProps {
  method: DeliverMethod;
  /** Price of a delivery, in euros. */
  cost: number;
  onChoose: (method: DeliverMethod) => void;
}

/** Lets the guest choose between pickup and delivery. */
export function MethodChoice({ method, cost, onChoose }: MethodProps) {
  const text = useText();
  const { space } = useTheme();
  const euros = useEuros();
  const width = useTileWidth(2);
  const tiles = [
    ['pickup', text('app.shop.takeaway')],
    ['deliver', `${text('app.forms.summary.delivery')} (+ ${euros(cost)})`],
  ] as const;
  return (
    <View>
      <Text size="s" bold style={{ marginBottom: 8 }}>
        {text('app.forms.labels.pickupordelivery')}
      </Text>
      <View
        role="radiogroup"
        aria-label={text('app.forms.labels.pickupordelivery')}
        style={{ flexDirection: 'row', gap: space.s, marginHorizontal: -BASELINE_INSET }}
      >
        {tiles.map(([each, label]) => (
          <FormButton
            key={each}
            testID={`method-${each}`}
            width={width}
            text={label}
            selected={each === method}
            onPress={() => onChoose(each)}
          />
        ))}
      </View>
    </View>
  );
}

interface MomentProps {
  day?: string;
  timeslot?: number;
  slots: ReturnType<typeof getSlotsOfDay>;
  query: ReturnType<typeof useGetShopAvailability>;
  onChange: (moment: { day?: string; timeslot?: number }) => void;
}

/** Lets the guest choose the day and time of a pickup or delivery. */
export function Moment({ day, timeslot, slots, query, onChange }: MomentProps) {
  return (
    <View>
      <DateSelector day={day} onSelect={day => onChange({ day, timeslot: undefined })} />
      {day && (
        <TimeSlotSelector
          hasDayParts
          day={day}
          timeslot={timeslot}
          available={slots}
          query={query}
          onSelect={timeslot => onChange({ timeslot })}
        />
      )}
    </View>
  );
}
