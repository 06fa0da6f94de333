import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import type { Address } from '@/records/reservationRecord';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { GradientBox } from '@/ui/effects/GradientBox';
import { RadioButton } from '@/ui/selection/RadioList';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { AddressChoice } from '../../rules/companionForm';

interface Props {
  addresses: AddressChoice[];
  /** Index of the selected address. */
  selected: number;
  onSelect: (index: number) => void;
  setCustomAddress: (address: Address, replaced?: Address) => void;
  bookingReference: string;
}

/** Lets the guest select an address from the booking, or enter another one. */
export function AddressSelector({
  addresses,
  selected,
  onSelect,
  setCustomAddress,
  bookingReference,
}: Props) {
  const text = useText();
  const { space } = useTheme();
  const { navigate } = useNavigation();
  const label = text('app.forms.labels.address');
  return (
    <View role="radiogroup" aria-label={label}>
      <Text bold style={{ marginBottom: space.m }}>
        {label}
      </Text>
      <View style={{ gap: space.m }}>
        {addresses.map((choice, index) => (
          <AddressOption
            key={index}
            choice={choice}
            selected={index === selected}
            onSelect={() => onSelect(index)}
            onChange={() =>
              navigate('TravelCompanyAddress', {
                address: choice.address,
                setCustomAddress: address => setCustomAddress(address, choice.address),
              })
            }
          />
        ))}
      </View>
      {!addresses.some(({ custom }) => custom) && (
        <AddressLink
          label={text('app.reservation.companions.addAddress')}
          onPress={() => navigate('TravelCompanyAddress', { setCustomAddress, bookingReference })}
        />
      )}
    </View>
  );
}

interface OptionProps {
  choice: AddressChoice;
  selected: boolean;
  onSelect: () => void;
  onChange: () => void;
}

function AddressOption({ choice, selected, onSelect, onChange }: OptionProps) {
  const text = useText();
  const { colors, space } = useTheme();
  const { address, fullName, custom } = choice;
  const line = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ');
  const content = (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.m }}>
      <View style={{ flex: 1 }}>
        {!custom && (
          <Text size="s" color="gray">
            {line(text('app.reservation.companions.sameAddress'), fullName)}
          </Text>
        )}
        <Text>{line(address.streetName, address.houseNumber, address.houseNumberExtension)}</Text>
        <Text>{line(address.postalCode, address.city, address.country?.code)}</Text>
      </View>
      <RadioButton selected={selected} />
    </View>
  );
  return (
    <View>
      <TovemaPressable
        testID="address-option"
        role="radio"
        aria-checked={selected}
        onPress={onSelect}
      >
        {selected ? (
          <GradientBox>{content}</GradientBox>
        ) : (
          <View
            style={{
              padding: space.m - 1,
              borderWidth: 1,
              borderColor: colors.light,
              borderRadius: 8,
            }}
          >
            {content}
          </View>
        )}
      </TovemaPressable>
      {custom && (
        <AddressLink label={text('app.reservation.companions.changeAddress')} onPress={onChange} />
      )}
    </View>
  );
}

function AddressLink({ label, onPress }: { label: string; onPress: () => void }) {
  const { space } = useTheme();
  return (
    <TovemaPressable
      hitSlop={12}
      onPress={onPress}
      style={{ alignSelf: 'flex-start', marginTop: space.l }}
    >
      <Text color="tertiary" bold>
        {label}
      </Text>
    </TovemaPressable>
  );
}
