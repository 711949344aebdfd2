import { Text } from 'react-native';
import { showGallery } from './gallery';

showGallery('Example', [['A text', () => <Text>Hello</Text>]]);
