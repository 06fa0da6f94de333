import { escapeHtml } from '../http.ts';

/** Returns the HTML of a plain web page of the operator. */
export const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<link rel="stylesheet" href="/controlPanel/page.css">
<main>
<h1>${escapeHtml(title)}</h1>
${body}
</main>
</html>`;

/**
 * Script function that sends a message to the app. The page runs in a hidden web view, or in a
 * frame of the web build.
 */
export const tellApp = `
const tell = text =>
  window.ReactNativeWebView
    ? window.ReactNativeWebView.postMessage(text)
    : parent.postMessage(text, location.origin);`;
