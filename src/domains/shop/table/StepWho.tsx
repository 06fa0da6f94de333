import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { useText } from '@/i18n/texts';
import type { FormState } from '@/ui/booking/form';
import { NumberControl } from '@/ui/booking/NumberControl';
import { StepBody } from '@/ui/booking/steps/StepBody';
import { Text } from '@/ui/text/Text';
import { countGuests, type TableValues } from '../rules/tables';

const sliding = LinearTransition.duration(200);

interface Props {
  form: FormState<TableValues>;
  maxGuests: number;
  /** Phone number that a larger group has to call. */
  phone?: string | null;
}

/** Asks for the number of adults, children and high chairs. */
export function StepWho({ form: { values, change }, maxGuests, phone }: Props) {
  const text = useText();
  const { adults, kidsYoung, kidsOlder, kidsChairs } = values;
  const room = Math.max(0, maxGuests - countGuests(values));
  return (
    <StepBody title={text('app.forms.step.who.title')}>
      <NumberControl
        display="row"
        title={text('app.forms.labels.amountofadults')}
        value={adults}
        minimum={1}
        maximum={adults + room}
        onChange={count => change(({ adults }) => ({ adults: count(adults) }))}
      />
      <NumberControl
        display="row"
        title={text('app.forms.labels.amountofyoungkids')}
        value={kidsYoung}
        maximum={kidsYoung + room}
        onChange={count =>
          change(latest => {
            const kidsYoung = count(latest.kidsYoung);
            return { kidsYoung, kidsChairs: Math.min(latest.kidsChairs, kidsYoung) };
          })
        }
      />
      {kidsYoung > 0 && (
        <Animated.View entering={FadeIn} exiting={FadeOut} layout={sliding}>
          <NumberControl
            display="row"
            title={text('app.forms.labels.amountofkidschairs')}
            value={kidsChairs}
            maximum={kidsYoung}
            onChange={count => change(({ kidsChairs }) => ({ kidsChairs: count(kidsChairs) }))}
          />
        </Animated.View>
      )}
      <Animated.View layout={sliding}>
        <NumberControl
          display="row"
          title={text('app.forms.labels.amountofolderkids')}
          value={kidsOlder}
          maximum={kidsOlder + room}
          onChange={count => change(({ kidsOlder }) => ({ kidsOlder: count(kidsOlder) }))}
        />
      </Animated.View>
      {room === 0 && (
        <Animated.View entering={FadeIn} exiting={FadeOut} layout={sliding}>
          <Text aria-live="polite" color="dark" useAutoLinking>
            {`${text('app.forms.validation.peoplelimitreached.part1')}\n\n${text('app.forms.validation.peoplelimitreached.part2')} ${maxGuests} ${text('app.forms.validation.peoplelimitreached.part3')}\n\n${phone ?? ''}`}
          </Text>
        </Animated.View>
      )}
    </StepBody>
  );
}
