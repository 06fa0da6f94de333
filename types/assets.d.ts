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
 * Video file. The value is its URL in a browser, and the number of the bundled file on a phone. The
 * type is only `string`, like the prop `url` of `LoopingVideo`, which accepts both values.
 */
declare module '*.mp4' {
  const film: string;
  export default film;
}
