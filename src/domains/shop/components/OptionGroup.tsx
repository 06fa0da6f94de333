import { useRef } from 'react';
import { useText } from '@/i18n/texts';
import { RadioList, type RadioListHandle } from '@/ui/selection/RadioList';
import type { ShopProductOption } from '../data/catalogue';
import { useEuros } from '../data/useEuros';
import type { ChosenOption } from '../rules/cart';

interface Props {
  group: ShopProductOption;
  chosen?: ChosenOption;
  onChoose: (chosen?: ChosenOption) => void;
}

/**
 * Lets the guest choose one value of a product option. Pressing the chosen value again clears it.
 */
export function OptionGroup({ group: { attributename, items }, chosen, onChoose }: Props) {
  const text = useText();
  const euros = useEuros();
  const list = useRef<RadioListHandle>(null);
  return (
    <RadioList
      ref={list}
      title={`${attributename ?? ''} - ${text('app.shop.order.makeaselection')}`}
      items={(items ?? []).map(({ id, optionsname, price }) => ({
        label: optionsname ?? '',
        labelRight: price ? `+ ${euros(price)}` : '-',
        value: { id: id ?? 0, name: optionsname ?? '', price: price ?? 0 },
        testId: 'option',
      }))}
      onSelect={option => {
        const isTakenBack = option.id === chosen?.id;
        if (isTakenBack) list.current?.setSelected(-1);
        onChoose(isTakenBack ? undefined : option);
      }}
    />
  );
}
