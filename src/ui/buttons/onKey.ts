import { Platform, type ViewProps } from 'react-native';

/** Lets a key press what a browser does not press by itself. */
export const onKey = (
  key: ' ' | 'Enter',
  press: () => void,
): Pick<ViewProps, 'onKeyDown'> | false =>
  Platform.OS === 'web' && {
    onKeyDown(event) {
      if (event.nativeEvent.key !== key) return;
      // Else the space bar scrolls the page as well.
      event.preventDefault();
      press();
    },
  };
