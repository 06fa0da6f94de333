import type { Page } from '@playwright/test';
import type { LogEntry } from './sandbox.ts';

/** Runs in the browser. Returns all visible texts, and the values of the form fields. */
function readScreen() {
  const words: string[] = [];
  const place = document.createRange();
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    place.selectNodeContents(texts.currentNode);
    const { x, y, width, height } = place.getBoundingClientRect();
    const top = document.elementFromPoint(x + width / 2, y + height / 2);
    const text = texts.currentNode.textContent?.replace(/\s+/g, ' ') ?? '';
    // Leaves out covered texts and icons. Icons are special characters of a font, and not letters
    // or digits.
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
    const hasFailed = error !== undefined || Number(status) >= 400;
    if (!hasFailed && index < requests.length - REQUESTS) return [];
    const outcome = hasFailed
      ? `FAILED ${status}: ${error}`
      : status
        ? 'response sent'
        : 'no response yet';
    return `${service} ${operation}: ${outcome}`;
  });
}

/**
 * Returns an error with details about a failed test: the visible texts, the last requests and the
 * browser's errors.
 */
export async function createFailureReport(page: Page, log: Promise<LogEntry[]>, errors: string[]) {
  const parts = {
    'Visible texts': [await page.evaluate(readScreen).catch(String)],
    'The last requests, and all failed ones': describe(await log.catch(() => [])),
    'Errors in the browser': errors,
  };
  const error = new Error(
    Object.entries(parts)
      .map(([title, lines]) => [`${title}:`, ...(lines.length ? lines : ['none'])].join('\n  '))
      .join('\n'),
  );
  // Removes the stack trace, because it would point to this function instead of the failed test.
  error.stack = undefined;
  return error;
}
