import { useFocusEffect } from '@react-navigation/native';
import { Suspense, useCallback, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { DigitalFun, PoiHighlights } from '@/domains/park';
import { getAnalyticsFriendlyDate } from '@/i18n/dates';
import { format, useText } from '@/i18n/texts';
import { useListedPark } from '@/records/parks';
import { AwaitedPage } from '@/ui/content/Awaited';
import { ITEM_HEIGHT } from '@/ui/lists/ListItem';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useGetActivities } from '../data/activities';
import { ProgrammeContext } from '../data/programme';
import { useDayLabel } from '../data/useDayLabel';
import { groupActivitiesByDate } from '../rules/programme';
import { ActivitiesDate } from './ActivitiesDate';
import { Promotions } from './Promotions';
import { TopTabNavigatorWithArrows } from './TopTabNavigatorWithArrows';

/**
 * Height of everything around the list of activities, in points: the bar with the day and the
 * arrows, the list's title and the margins. It is used when the programme is part of a facility's
 * screen.
 */
const AROUND_THE_LIST = 106;

interface Props {
  parkCode: string;
  /** Shows only the activities at this facility. */
  facilityId?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** Shows a park's programme, with a tab for each day. */
export function ActivityNavigation({ parkCode, facilityId, style }: Props) {
  const { colors, space } = useTheme();
  const { insets } = useScreenSize();
  const { logEvent } = useMetrics();
  const labelOf = useDayLabel();
  const { query, today } = useGetActivities({ parkCodeOverride: parkCode });
  const { data: all } = query;
  const isEmbedded = Boolean(facilityId);

  useFocusEffect(
    useCallback(
      () => logEvent('ShowActivities', { day: getAnalyticsFriendlyDate(new Date(today)) }),
      [logEvent, today],
    ),
  );

  const programme = useMemo(() => {
    const wanted = (all ?? []).filter(each => !facilityId || each.locationId === facilityId);
    return { parkCode, isEmbedded, days: groupActivitiesByDate(wanted, today) };
  }, [all, facilityId, isEmbedded, parkCode, today]);
  const mostRows = Math.max(...programme.days.map(({ activities }) => activities.length));

  if (isEmbedded && mostRows === 0) return null;
  if (!all) return <AwaitedPage query={query} />;
  if (all.length === 0) return <NoProgramme parkCode={parkCode} />;

  const embedded = {
    height: space.xl + insets.bottom + AROUND_THE_LIST + mostRows * ITEM_HEIGHT,
    marginHorizontal: -space.l,
  };
  return (
    <ProgrammeContext value={programme}>
      <View
        style={[{ backgroundColor: colors.canvas }, isEmbedded ? embedded : { flex: 1 }, style]}
      >
        <TopTabNavigatorWithArrows
          tabs={programme.days.map(({ date }) => ({ name: date, label: labelOf(date) }))}
          component={ActivitiesDate}
        />
      </View>
    </ProgrammeContext>
  );
}

function NoProgramme({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { space } = useTheme();
  const park = useListedPark({ parkCode });
  return (
    <ScreenScrollContainer topPadding={false}>
      <Promotions parkCode={parkCode} />
      <Text type="title" size="xl" bold center role="heading" style={{ marginTop: space.xl }}>
        {format(text('app.activities.empty.title'), park?.name ?? '')}
      </Text>
      <Text color="dark" center style={{ marginTop: space.m, lineHeight: 26 }}>
        {text('app.activities.empty.text')}
      </Text>
      <Suspense>
        <PoiHighlights parkCode={parkCode} />
        <DigitalFun parkCode={parkCode} />
      </Suspense>
    </ScreenScrollContainer>
  );
}
