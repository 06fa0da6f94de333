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

test.each<[string, string[], ListItem]>([
  ['only an analytics event', [], { event: 'ExternalLink' }],
  [
    '`onPress`, a link, a screen and an event',
    ['event', 'callback'],
    { onPress: does('callback'), linkTo: 'x', navigateTo: 'Account', event: 'ExternalLink' },
  ],
  [
    'a link, a screen and a bottom sheet',
    ['link x', 'screen Account'],
    { linkTo: 'x', navigateTo: 'Account', bottomSheet: {} },
  ],
  ['a link and a bottom sheet', ['link x', 'sheet'], { linkTo: 'x', bottomSheet: {} }],
  [
    'a screen',
    ['screen Account'],
    // @ts-expect-error The compiler must reject the parameters of another screen.
    { navigateTo: 'Account', navigateParams: { bookingReference: '1' } },
  ],
  ['a bottom sheet and `disabled`', [], { bottomSheet: {}, disabled: true }],
])('pressing a row with %s triggers %j', async (_, expected, item) => {
  await render(
    <SheetOpenerContext value={does('sheet')}>
      <ListItems items={[{ id: 'row', testId: 'row', title: 'Row', ...item }]} />
    </SheetOpenerContext>,
  );
  await fireEvent.press(screen.getByTestId('row'));
  expect(done).toEqual(expected);
});

test('pressing a phone number, an email address or a link in a text opens it', async () => {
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

test('at Easter, a list can hide an egg if it has a title and at least one row', async () => {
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

test('a complete row is green, an incomplete one is red, and screen readers read the status', async () => {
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
