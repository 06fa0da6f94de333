/** A font's address. Only the browser loads fonts by it, the phones' apps hold them inside. */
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

/** A sound's address in a browser, its number among the app's files on a phone. */
declare module '*.mp3' {
  const sound: string | number;
  export default sound;
}
declare module '*.wav' {
  const sound: string | number;
  export default sound;
}

/** A film. Players take its number for an address, too. */
declare module '*.mp4' {
  const film: string;
  export default film;
}
