import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { globalNavigationRef } from '@/core/navigation';
import { MessagesContext } from '@/i18n/texts';
import { links } from '@/platform/links';
import { analytics } from '@/platform/reporting';
import { SheetOpenerContext } from '../sheet/BottomSheetProvider';
import { EggContext } from '../slots';
import { Text } from '../text/Text';
import { FestivityContext, noFestivities } from '../theme/festivities';
import type { ListItem } from './ListItem';
import { ListItems } from './ListItems';

const done: string[] = [];
const does = (what: string) => () => void done.push(what);

jest.spyOn(links, 'open').mockImplementation(async url => does(`link ${url}`)());
jest
  .spyOn(globalNavigationRef, 'navigate')
  .mockImplementation(((name: string) => does(`screen ${name}`)()) as never);
jest.spyOn(analytics, 'logEvent').mockImplementation(does('event') as never);

beforeEach(() => {
  done.length = 0;
});

test.each<[string, ListItem, string[]]>([
  ['only an event', { event: 'ExternalLink' }, []],
  [
    'a callback before all else',
    { onPress: does('callback'), linkTo: 'x', navigateTo: 'Account', event: 'ExternalLink' },
    ['event', 'callback'],
  ],
  [
    'a link and a screen',
    { linkTo: 'x', navigateTo: 'Account', bottomSheet: {} },
    ['link x', 'screen Account'],
  ],
  ['a link and a sheet', { linkTo: 'x', bottomSheet: {} }, ['link x', 'sheet']],
  [
    "a screen, but not with another one's parameters",
    // @ts-expect-error
    { navigateTo: 'Account', navigateParams: { bookingReference: '1' } },
    ['screen Account'],
  ],
  ['switched off', { bottomSheet: {}, disabled: true }, []],
])('a press on a row with %s', async (_, item, expected) => {
  await render(
    <SheetOpenerContext value={does('sheet')}>
      <ListItems items={[{ id: 'row', testId: 'row', title: 'Row', ...item }]} />
    </SheetOpenerContext>,
  );
  await fireEvent.press(screen.getByTestId('row'));
  expect(done).toEqual(expected);
});

test('a press on a number, an address or a question in a text leads where it says', async () => {
  const messages = { 'app.why': 'By law.', 'app.terms': 'https://park.example/terms' };
  await render(
    <MessagesContext value={messages}>
      <Text useAutoLinking useParser onContentLinkPress={text => does(`text ${text}`)()}>
        {'*Call* +31 999 555 010 or mail desk@park.example. [Why?](app.why) [Terms](app.terms)'}
      </Text>
    </MessagesContext>,
  );
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(done.filter(what => what !== 'event')).toEqual([
    'link tel:+31999555010',
    'link mailto:desk@park.example',
    'text By law.',
    'link https://park.example/terms',
  ]);
});

test('an egg may hide behind a list with a title, at Easter', async () => {
  const lists = (easter: boolean) => (
    <EggContext.Provider value={({ chance }) => does(`egg ${chance?.toFixed(2)}`)() as never}>
      <FestivityContext.Provider value={{ festivities: { ...noFestivities, easter } } as never}>
        <ListItems items={[{ id: 'a' }]} title="With a title" />
        <ListItems items={[{ id: 'a' }]} />
        <ListItems items={[]} title="Empty" />
      </FestivityContext.Provider>
    </EggContext.Provider>
  );
  const { rerender } = await render(lists(false));
  expect(done).toEqual([]);
  await rerender(lists(true));
  expect(done).toEqual(['egg 0.33']);
  expect(screen.queryByText('Empty')).toBeNull();
});

test('what is done is green, what is left is red, and both are told', async () => {
  const statuses = ['complete', 'incomplete'] as const;
  await render(
    <ListItems items={statuses.map(id => ({ id, status: id, icon: 'information-circular' }))} />,
  );
  for (const status of statuses) {
    const tile = screen.getByLabelText(`app.general.${status}`);
    const [red = '', green = ''] =
      /^#(..)(..)/.exec(StyleSheet.flatten(tile.props.style).backgroundColor)?.slice(1) ?? [];
    expect(green > red).toBe(status === 'complete');
  }
});
