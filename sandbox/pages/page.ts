import { escapeHtml } from '../http.ts';

/** The operator's web pages, as plain as a page can be that nobody is meant to look at for long. */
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

/** Tells the app, in whose hidden web view or frame the page lies. */
export const tellApp = `
const tell = text =>
  window.ReactNativeWebView
    ? window.ReactNativeWebView.postMessage(text)
    : parent.postMessage(text, location.origin);`;
