/** In a browser gestures need no root, and the first screen does without their kit. */
export { View as GestureRoot } from 'react-native';
