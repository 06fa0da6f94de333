import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import type { FormState } from '@/app/components/booking/form';
import { NumberControl } from '@/app/components/booking/NumberControl';
import { StepBody } from '@/app/components/booking/steps/StepBody';
import { Text } from '@/app/components/text/Text';
import { useText } from '@/app/i18n/texts';
import { countGuests, type TableValues } from '../rules/tables';

const sliding = LinearTransition.duration(200);

interface Props {
  form: FormState<TableValues>;
  maxGuests: number;
}

/** How many come, and who of them is small. */
export function StepWho({ form: { values, change }, maxGuests }: Props) {
  const text = useText();
  const { adults, kidsYoung, kidsOlder, kidsChairs } = values;
  const isFull = countGuests(values) >= maxGuests;
  const maximum = (current: number) => (isFull ? current : maxGuests);
  return (
    <StepBody title={text('app.forms.step.who.title')}>
      <NumberControl
        display="row"
        title={text('app.forms.labels.amountofadults')}
        value={adults}
        minimum={1}
        maximum={maximum(adults)}
        onChange={adults => change({ adults })}
      />
      <NumberControl
        display="row"
        title={text('app.forms.labels.amountofyoungkids')}
        value={kidsYoung}
        maximum={maximum(kidsYoung)}
        onChange={kidsYoung => change({ kidsYoung, kidsChairs: Math.min(kidsChairs, kidsYoung) })}
      />
      {kidsYoung > 0 && (
        <Animated.View entering={FadeIn} exiting={FadeOut} layout={sliding}>
          <NumberControl
            display="row"
            title={text('app.forms.labels.amountofkidschairs')}
            value={kidsChairs}
            maximum={kidsYoung}
            onChange={kidsChairs => change({ kidsChairs })}
          />
        </Animated.View>
      )}
      <Animated.View layout={sliding}>
        <NumberControl
          display="row"
          title={text('app.forms.labels.amountofolderkids')}
          value={kidsOlder}
          maximum={maximum(kidsOlder)}
          onChange={kidsOlder => change({ kidsOlder })}
        />
      </Animated.View>
      {isFull && (
        <Animated.View entering={FadeIn} exiting={FadeOut} layout={sliding}>
          <Text aria-live="polite" color="dark">
            {`${text('app.forms.validation.peoplelimitreached.part1')}\n\n${text('app.forms.validation.peoplelimitreached.part2')} ${maxGuests} ${text('app.forms.validation.peoplelimitreached.part3')}`}
          </Text>
        </Animated.View>
      )}
    </StepBody>
  );
}
