import type { Page } from '@playwright/test';
import type { LogEntry } from './sandbox.ts';

/** Runs in the page: the words that can be seen now, from top to bottom as they stand in the page. */
function readScreen() {
  const words: string[] = [];
  const place = document.createRange();
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    place.selectNodeContents(texts.currentNode);
    const { x, y, width, height } = place.getBoundingClientRect();
    const top = document.elementFromPoint(x + width / 2, y + height / 2);
    const text = texts.currentNode.textContent?.replace(/\s+/g, ' ') ?? '';
    // An icon is a letter of its font that says nothing.
    if (width && top?.contains(texts.currentNode) && /[\p{L}\p{N}]/u.test(text)) words.push(text);
  }
  for (const field of document.querySelectorAll('input')) {
    if (field.value && field.type !== 'password') words.push(`[${field.value}]`);
  }
  return words.join(' | ');
}

const REQUESTS = 8;

function describe(log: LogEntry[]) {
  const requests = log.filter(({ service }) => service);
  return requests.flatMap(({ service, operation, status, error }, index) => {
    const isRefused = error !== undefined || Number(status) >= 400;
    if (!isRefused && index < requests.length - REQUESTS) return [];
    const outcome = isRefused
      ? `REFUSED ${status}: ${error}`
      : status
        ? 'answered'
        : 'no answer yet';
    return `${service} ${operation}: ${outcome}`;
  });
}

/** What a red walk says beside its own failure: the page and the sandbox often know the cause. */
export async function createFailureReport(page: Page, log: Promise<LogEntry[]>, errors: string[]) {
  const parts = {
    'On the page': [await page.evaluate(readScreen).catch(String)],
    'The last requests, and all refused ones': describe(await log.catch(() => [])),
    'The page’s errors': errors,
  };
  const error = new Error(
    Object.entries(parts)
      .map(([title, lines]) => [`${title}:`, ...(lines.length ? lines : ['none'])].join('\n  '))
      .join('\n'),
  );
  // It would only lead to the fixture.
  error.stack = undefined;
  return error;
}
