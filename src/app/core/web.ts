/** The brands' websites, which the texts and links of the app point to. */
export const web = {
  tovema: 'https://www.tovema.example',
  orlimont: 'https://www.orlimont.example',
} as const;
