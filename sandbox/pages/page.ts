import { escapeHtml } from '../http.ts';

/** Returns the HTML of a simple web page. All simulated pages of the operator use it. */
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
 * Script with the function `tell`, which sends a message from a web page to the app. The app shows
 * the page in a web view, or in a frame if it runs in a browser.
 */
export const tellApp = `
const tell = text =>
  window.ReactNativeWebView
    ? window.ReactNativeWebView.postMessage(text)
    : parent.postMessage(text, location.origin);`;
