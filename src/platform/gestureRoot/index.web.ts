/**
 * Root view for gestures. Browsers need none, so a plain `View` avoids loading the gesture library
 * with the first screen.
 */
export { View as GestureRootView } from 'react-native';
