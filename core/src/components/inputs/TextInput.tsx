/** The text input of the phone. The browser's is beside it. */
export { TextInput } from 'react-native';
