import { Platform, type ViewProps } from 'react-native';

/** Returns the props that let a key press an element in a browser. */
export const onKey = (
  key: ' ' | 'Enter',
  press: () => void,
): Pick<ViewProps, 'onKeyDown'> | false =>
  Platform.OS === 'web' && {
    onKeyDown(event) {
      if (event.nativeEvent.key !== key) return;
      // The space bar would also scroll the page.
      event.preventDefault();
      press();
    },
  };
