import type { MessageId, Text } from '@/i18n/texts';

interface Counts {
  people?: number | null;
  nights?: number | null;
  pieces?: number | null;
}

/** Returns the booked quantity of an extra, like "2 people, 7 nights". */
export function getQuantityText(extra: Counts, text: Text) {
  const people = extra.people ?? 0;
  const nights = extra.nights ?? 0;
  const pieces = extra.pieces ?? 0;
  const count = (number: number, one: MessageId, more: MessageId) =>
    `${number || 1} ${text(number > 1 ? more : one)}`;

  const persons = count(people, 'app.forms.result.person', 'app.forms.result.person_plural');
  const times = count(pieces, 'app.general.times', 'app.general.times');
  if (nights === 1 && people === 1) return times;
  const parts = [
    people > 0 && persons,
    nights > 1 && count(nights, 'app.general.night', 'app.general.night_plural'),
    pieces > 1 && times,
  ];
  return parts.filter(Boolean).join(', ') || persons;
}
