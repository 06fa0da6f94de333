import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { globalNavigationRef } from '@/core/navigation';
import { controls, isDisabled, open, press, read } from './page';
import { short, sideEffects, waitUntilIdle } from './phone';

/** Some things show only once they know how much room there is. */
export async function layOut() {
  const nativeEvent = { layout: { x: 0, y: 0, width: 320, height: 240 } };
  for (const view of screen.container.queryAll(({ props }) => props.onLayout)) {
    await fireEvent(view, 'layout', { nativeEvent });
  }
  await waitUntilIdle();
}

/** Of the first start. Here no list moves by itself. */
export async function turnToSlide(slide: number) {
  const [list] = screen.container.queryAll(({ props }) => props.pagingEnabled);
  if (!list) throw new Error('There are no slides');
  const { width, height } = Dimensions.get('window');
  const layout = { x: 0, y: 0, width, height };
  await fireEvent(list, 'layout', { nativeEvent: { layout } });
  const nativeEvent = {
    contentOffset: { x: slide * width, y: 0 },
    contentSize: { width: 6 * width, height },
    layoutMeasurement: { width, height },
  };
  await fireEvent.scroll(list, { nativeEvent });
  await waitUntilIdle();
}

async function openWhole(name: string, params?: object) {
  await open(name, params);
  await layOut();
}

const pages = () =>
  (globalNavigationRef.getRootState()?.routes ?? [])
    .slice(1)
    .map(({ name, params }) => `leads to ${name} ${short(params)}`);

/** What a page says, and what each press on it does. `start` starts the app. */
export async function describePresses(start: () => Promise<void>, route: string, params?: object) {
  await start();
  await openWhole(route, params);
  const before = read();
  const lines: string[] = [];
  for (const [name, control] of controls()) {
    if (isDisabled(control)) {
      lines.push(`  ${name}: is off`);
      continue;
    }
    // A sheet may cover the page.
    if (!controls().has(name)) {
      await start();
      await openWhole(route, params);
    }
    await press(name);
    const said = [...sideEffects, ...pages()];
    const isNew = (words: string) => !words.startsWith('[') && !before.includes(words);
    if (said.length === 0) said.push(...read().filter(isNew));
    lines.push(`  ${name}: ${said.join(' | ') || 'nothing'}`);
    if (`${[...pages(), ...read()]}` !== `${before}`) await openWhole(route, params);
  }
  return `\n${[...before, '', ...lines].join('\n')}\n`;
}
