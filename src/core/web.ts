export const web = {
  tovema: 'https://www.tovema.example',
  orlimont: 'https://www.orlimont.example',
} as const;

export const supportAddress = 'service@tovema.example';

/** Links with these hosts open the app if it is installed. The staging build has its own host. */
export const appLinks = {
  tovema: 'https://open.tovema.example',
  orlimont: 'https://open.orlimont.example',
  staging: 'https://acc-open.tovema.example',
} as const;
