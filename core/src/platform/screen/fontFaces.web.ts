import { Asset } from 'expo-asset';
import type * as phone from './fontFaces';

/**
 * Leaves the fonts to the browser: it fetches those that a text asks for, and shows the text meanwhile. One style
 * sheet for all of them costs a start next to nothing.
 */
export const declareFonts: typeof phone.declareFonts = async (families) => {
  const sheet = document.createElement('style');
  sheet.textContent = families
    .flatMap(({ fontFamily, fontDefinitions }) =>
      fontDefinitions.map(({ path, weight = 400 }) => {
        const { uri } = Asset.fromModule(path as number);
        return `@font-face{font-family:"${fontFamily}";src:url("${uri}");font-weight:${weight};font-display:swap}`;
      }),
    )
    .join('\n');
  document.head.append(sheet);
};

export const isFontKnown: typeof phone.isFontKnown = () => true;
