/** The brands' websites, which the texts and links of the app point to. */
export const web = {
  tovema: 'https://www.tovema.example',
  orlimont: 'https://www.orlimont.example',
} as const;

/** Where guests write to when the app can't help them. */
export const supportAddress = 'service@tovema.example';

/** Links that begin so open the apps, where they are installed. The test version has its own. */
export const appLinks = {
  tovema: 'https://open.tovema.example',
  orlimont: 'https://open.orlimont.example',
  staging: 'https://acc-open.tovema.example',
} as const;
