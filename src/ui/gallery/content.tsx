import { View } from 'react-native';
import feedback from '@/assets/images/pimmo-feedback.jpg';
import { CircleList } from '../content/CircleList';
import { ConfirmationScreen } from '../content/ConfirmationScreen';
import { Table } from '../content/Table';
import { TitleAndDescription } from '../content/TitleAndDescription';
import { Text } from '../text/Text';

const nothing = () => {};

export function Description() {
  return (
    <TitleAndDescription
      name="Your key is ready"
      dateLabel="12 July"
      description="Hold your phone against the lock. *It opens by itself.* Questions? Call +31 20 123 45 67."
      onContentLinkPress={nothing}
    />
  );
}

export function Tables() {
  return (
    <View>
      <Table
        title="Your holiday home"
        items={[
          { label: 'Arrival', value: '12 July, from 15:00' },
          { label: 'Departure', value: '19 July, before 10:00', showDividerBelow: true },
          { label: 'Reception', value: 'Call us', onValuePress: nothing },
        ]}
      />
      <Table
        boldLabel={false}
        showChildrenDivider
        items={[{ label: 'Bed linen', value: '€ 24.00' }]}
      >
        <Text style={{ marginBottom: 12 }}>You pay on arrival.</Text>
      </Table>
    </View>
  );
}

const steps = [
  { title: 'Go to your door', subtitle: 'The number stands beside it' },
  { title: 'Hold your phone against the lock', subtitle: 'Bluetooth must be on' },
  { title: 'Come in', subtitle: 'Enjoy your stay', icon: 'check-mark' as const },
];

export const Steps = () => <CircleList items={steps} />;
export const StepsWithoutLine = () => <CircleList items={steps} showDash={false} swapBoldLine />;

export function DoneScreen() {
  return (
    <ConfirmationScreen
      title="*Thank you!*"
      text="We have received your message and will look at it today."
      localImage={feedback}
    />
  );
}
