import { Dimensions } from 'react-native';
import { getAppWidth } from '@/platform/app-frame';

/** Read once: the hero keeps its measures when the window changes. */
export const heroFrame = { width: getAppWidth(), height: Dimensions.get('window').height };
