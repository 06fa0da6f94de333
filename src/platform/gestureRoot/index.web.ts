/** A browser's gestures need no root, and their library only comes with the first sheet. */
export { View as GestureRootView } from 'react-native';
