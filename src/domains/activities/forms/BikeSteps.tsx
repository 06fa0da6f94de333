import { formatDayWithoutTime } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import type { BookingFormValues, FormState } from '@/ui/booking/form';
import { StepBody } from '@/ui/booking/steps/StepBody';
import { AwaitedContent } from '@/ui/content/Awaited';
import { ListItems } from '@/ui/lists/ListItems';
import { Text } from '@/ui/text/Text';
import {
  type RentalArticle,
  useGetBikeRentalAccessoriesAvailability,
  useGetBikeRentalAvailability,
} from '../data/bikeRental';
import { chooseDay, type DayRange } from '../rules/rangeCalendar';
import { RangeCalendar } from './RangeCalendar';

export interface BikeValues extends BookingFormValues, DayRange {
  items: { article: RentalArticle; amount: number }[];
}

interface Props {
  form: FormState<BikeValues>;
}

function describeRange({ startDay, untilDay }: DayRange) {
  if (!startDay) return 'Selecteer een datum, of -reeks';
  const start = formatDayWithoutTime(startDay);
  return untilDay ? `Van ${start} tot ${formatDayWithoutTime(untilDay)}` : `Op ${start}`;
}

/** Lets the guest choose the first and the last day of the bike rental. */
export function StepDateRange({ form: { values, change } }: Props) {
  const text = useText();
  const { startDay, untilDay } = values;
  return (
    <StepBody title={text('app.forms.step.date.title.facilities')}>
      <Text type="title" size="l" bold>
        {describeRange(values)}
      </Text>
      <RangeCalendar
        range={{ startDay, untilDay }}
        onChoose={day =>
          change(latest => ({
            startDay: undefined,
            untilDay: undefined,
            ...chooseDay(latest, day),
          }))
        }
      />
    </StepBody>
  );
}

export const StepBikeSelection = ({ form }: Props) => (
  <Articles
    form={form}
    title="Maak een keuze uit onze fietsen"
    units={['fiets', 'fietsen']}
    query={useGetBikeRentalAvailability(form.values)}
  />
);

export const StepBikeAccessoriesSelection = ({ form }: Props) => (
  <Articles
    form={form}
    title="Maak een keuze uit de accessoires voor uw fiets"
    units={['item', 'items']}
    query={useGetBikeRentalAccessoriesAvailability(form.values)}
  />
);

interface ArticlesProps extends Props {
  title: string;
  units: [one: string, more: string];
  query: {
    data?: RentalArticle[];
    errorUpdateCount: number;
    isFetching: boolean;
    refetch(): Promise<unknown>;
  };
}

/** Lists bikes or accessories. Each press adds one of them. */
function Articles({ form: { values, change }, title, units: [one, more], query }: ArticlesProps) {
  const { items, startDay, untilDay } = values;
  const count = items.reduce((sum, { amount }) => sum + amount, 0);
  const add = (article: RentalArticle) =>
    change(({ items }) => {
      const index = items.findIndex(each => each.article.id === article.id);
      const chosen = items[index];
      return {
        items: chosen
          ? items.with(index, { ...chosen, amount: chosen.amount + 1 })
          : [...items, { article, amount: 1 }],
      };
    });
  return (
    <StepBody title={title}>
      {count > 0 && <Text>{`Je hebt ${count} ${count > 1 ? more : one} in je winkelmandje`}</Text>}
      {query.data ? (
        <ListItems
          usePlaceholderImage
          resizeMode="contain"
          subtitleNumberOfLines={1}
          items={query.data.map((article, index) => ({
            id: article.id ?? String(index),
            title: article.name ?? '',
            subtitle: article.description ?? undefined,
            image: article.images?.[0],
            testId: 'rental-article',
            onPress: () => add(article),
          }))}
          style={{ marginTop: 0 }}
        />
      ) : startDay && untilDay ? (
        <AwaitedContent query={query} />
      ) : (
        // The app loads the articles for rent, such as bikes, only after the guest has chosen both
        // days.
        <Text>Kies eerst de dag van ophalen en de dag van inleveren.</Text>
      )}
    </StepBody>
  );
}
