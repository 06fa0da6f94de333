/**
 * URL of a font. Only browsers load fonts from a URL, because the apps for phones contain the
 * fonts.
 */
declare module '*.ttf' {
  const address: string;
  export default address;
}
declare module '*.otf' {
  const address: string;
  export default address;
}

declare module '*.jpg' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
declare module '*.png' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
declare module '*.gif' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
declare module '*.svg' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
declare module '*.webp' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}

declare module '*.wasm' {
  const address: string;
  export default address;
}

/** Sound file. The value is its URL in a browser, and the number of the bundled file on a phone. */
declare module '*.mp3' {
  const sound: string | number;
  export default sound;
}
declare module '*.wav' {
  const sound: string | number;
  export default sound;
}

/**
 * Video file. In a browser, the value is its URL. On a phone, it is a number, but the type is still
 * `string`, because the prop `url` of `LoopingVideo` has this type.
 */
declare module '*.mp4' {
  const film: string;
  export default film;
}
