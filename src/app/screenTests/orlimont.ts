/**
 * Makes the tests of a file use Orlimont's app. Import this file before the app, because the app
 * reads its brand when its modules load.
 */
process.env.APP_BRAND = 'orlimont';
