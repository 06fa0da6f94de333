import { Platform, type ViewProps } from 'react-native';

/** In a browser the space bar presses buttons by itself, but not what is ticked, chosen or switched. */
export const onSpaceBar = (press: () => void): Pick<ViewProps, 'onKeyDown'> | false =>
  Platform.OS === 'web' && {
    onKeyDown(event) {
      if (event.nativeEvent.key !== ' ') return;
      // Else the page scrolls as well.
      event.preventDefault();
      press();
    },
  };
