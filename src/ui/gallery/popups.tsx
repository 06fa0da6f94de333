import { View } from 'react-native';
import { openPopupOverlay } from '@/core/navigation';
import { Button } from '../buttons/Button';
import { PopupContent } from '../popup/PopupContent';
import { usePopup } from '../popup/PopupProvider';
import { PopupSymbol } from '../popup/PopupSymbol';
import { Text } from '../text/Text';

const question = 'A shared booking leaves this phone. The main booker can share it *again*.';

const contents = {
  Question: (
    <PopupContent
      symbol="attention"
      title="Delete this booking?"
      text={question}
      ctaText="Delete"
      closeOnCTA
      showClose
    />
  ),
  Notice: (
    <PopupContent
      symbol="info"
      title="Disclaimer"
      text="The pictures show an example of the house. Yours may be furnished in another way."
      ctaText="I see"
      ctaColor="tertiary"
      closeOnCTA
    />
  ),
  Field: (
    <PopupContent
      symbol="sound"
      title="Which house do you stay in?"
      fields={[
        { id: 'accommodationnumber', value: '12', width: 74, textAlign: 'center', autoFocus: true },
      ]}
      ctaText="Send"
      onCTA={(_values, setLoading) => setLoading(true)}
      showClose
    />
  ),
  'Long text': (
    <PopupContent title="House rules" text={`${question}<br/><br/>`.repeat(14)} showClose />
  ),
};

export function Popups() {
  const { openPopup } = usePopup();
  return (
    <View style={{ gap: 12 }}>
      {Object.entries(contents).map(([name, component]) => (
        <Button key={name} onPress={() => openPopup({ component })}>
          <Button.Text>{name}</Button.Text>
        </Button>
      ))}
      <Button onPress={() => openPopupOverlay(contents.Notice)}>
        <Button.Text>From outside the screens</Button.Text>
      </Button>
    </View>
  );
}

export function Symbols() {
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <PopupSymbol symbol="info" />
      <PopupSymbol symbol="attention" />
      <PopupSymbol symbol="sound" />
      <Text>info, attention, sound</Text>
    </View>
  );
}
