/** Imported before the app, which asks for its brand as it loads. */
process.env.APP_BRAND = 'orlimont';
