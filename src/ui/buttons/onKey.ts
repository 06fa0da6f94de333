import { Platform, type ViewProps } from 'react-native';

/**
 * Returns the props that let the guest press an element with a key of the keyboard. Only browsers
 * need them.
 */
export const onKey = (
  key: ' ' | 'Enter',
  press: () => void,
): Pick<ViewProps, 'onKeyDown'> | false =>
  Platform.OS === 'web' && {
    onKeyDown(event) {
      if (event.nativeEvent.key !== key) return;
      // Without this, the space bar would also scroll the page.
      event.preventDefault();
      press();
    },
  };
