/**
 * Browsers need no root view for gestures. A plain `View` avoids loading the gesture library with
 * the first screen.
 */
export { View as GestureRootView } from 'react-native';
