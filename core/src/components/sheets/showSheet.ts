import { SheetManager } from 'react-native-actions-sheet';
import { wait } from '@/common/device/retries';

/** They stand a moment after the app's first page. */
async function untilSheetsAreDrawn() {
  for (let tries = 0; tries < 200 && !SheetManager.context(); tries++) await wait(50);
}

/**
 * Opens a sheet by its name, also right after the start, when the library would lose it:
 * `const chosen = await showSheet(CountryListActionSheet, { payload: { countryList } })`.
 */
export const showSheet: typeof SheetManager.show = async (name, options) => {
  await untilSheetsAreDrawn();
  return SheetManager.show(name, options);
};
