import { registerSheet, type SheetDefinition } from 'react-native-actions-sheet';
import {
  CountryListActionSheet,
  CustomAlertActionSheet,
  SoftUpdateActionSheet,
  ThreeDSAuth,
} from '@/common/constants/sheetsAndEvents';
import { type ChosenCountry, type CountryListPayload, CountrySelector } from './CountrySelector';
import { type AlertPayload, CustomActionSheet } from './CustomActionSheet';
import { type SoftUpdatePayload, SoftUpdateSheet } from './SoftUpdateSheet';
import { ThreeDSAuthentication } from './ThreeDSAuthentication';

/**
 * The sheets that any screen opens by name, with `showSheet`.
 * A sheet that was closed without a choice answers nothing.
 */
declare module 'react-native-actions-sheet' {
  interface Sheets {
    [CustomAlertActionSheet]: SheetDefinition<{ payload: AlertPayload }>;
    [SoftUpdateActionSheet]: SheetDefinition<{ payload: SoftUpdatePayload }>;
    [ThreeDSAuth]: SheetDefinition<{ payload: string; returnValue: string | undefined }>;
    [CountryListActionSheet]: SheetDefinition<{
      payload: CountryListPayload;
      returnValue: ChosenCountry | undefined;
    }>;
  }
}

registerSheet(CustomAlertActionSheet, CustomActionSheet);
registerSheet(SoftUpdateActionSheet, SoftUpdateSheet);
registerSheet(CountryListActionSheet, CountrySelector);
registerSheet(ThreeDSAuth, ThreeDSAuthentication);
