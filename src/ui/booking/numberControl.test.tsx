import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { NumberControl } from './NumberControl';

type Bounds = Pick<ComponentProps<typeof NumberControl>, 'minimum' | 'maximum'>;

function Counter(bounds: Bounds) {
  const [value, setValue] = useState(2);
  return <NumberControl title="Adults" value={value} onChange={setValue} {...bounds} />;
}

test.each<[Bounds, string, string]>([
  [{}, '0', '8'],
  [{ minimum: 1, maximum: 4 }, '1', '4'],
])(
  'with the limits %j, the guest can select numbers from %s to %s',
  async (bounds, least, most) => {
    await render(<Counter {...bounds} />);
    for (const [button, end] of [
      ['Adults app.general.more', most],
      ['Adults app.general.less', least],
    ] as const) {
      for (let press = 0; press < 10; press++) await fireEvent.press(screen.getByLabelText(button));
      expect(screen.getByText(end)).toBeTruthy();
    }
  },
);
