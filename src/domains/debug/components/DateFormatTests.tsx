import { View } from 'react-native';
import { getCurrentUnix, now } from '@/core/clock';
import {
  formatDayWithoutTime,
  formatDayWithTime,
  formatTime,
  fromUnixNumber,
  getDateWithoutTime,
  getFormattedDate,
  getFormattedTime,
  getFormattedTimeByTime,
  readableDayByDate,
} from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { Text } from '@/ui/text/Text';

const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
/** Offset of the phone’s time zone from UTC, in minutes. */
const offset = -new Date().getTimezoneOffset();

/** Shows the current time, formatted by each date function of the app. */
export function DateFormatTests() {
  const text = useText();
  const unix = getCurrentUnix();
  const date = fromUnixNumber(unix);
  const lines: [label: string, value: string | number][] = [
    ['Date Get UTC', new Date(now()).toISOString()],
    ['getCurrentUnix()', unix],
    ['Timezone', timezone],
    ['Offset', offset],
    ["getFormattedTimeByTime('12:00')", getFormattedTimeByTime('12:00')],
    ['formatTime(unix)', formatTime(unix)],
    ['getDateWithoutTime(unix)', getDateWithoutTime(unix)],
    ['getFormattedTime(unix)', getFormattedTime(date)],
    ['getFormattedDate(unix)', getFormattedDate(date)],
    ['formatDayWithoutTime(unix)', formatDayWithoutTime(unix)],
    ['formatDayWithTime(unix)', formatDayWithTime(date)],
    ['readableDayByDate()', readableDayByDate(text, date)],
  ];
  return (
    <View>
      {lines.map(([label, value]) => (
        <Text key={label}>{`${label}: ${value}`}</Text>
      ))}
    </View>
  );
}
