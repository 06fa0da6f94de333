/** Selects the brand. Import this file before the app, which reads its brand while it loads. */
process.env.APP_BRAND = 'orlimont';
