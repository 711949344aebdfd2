/** Texts kept on the device, readable by whoever holds it unlocked. Secrets belong in the keychain. */
export { default as keyValueStore } from '@react-native-async-storage/async-storage';
