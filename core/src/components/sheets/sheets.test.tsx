import { show } from '@test/show';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { SheetManager, SheetProvider } from 'react-native-actions-sheet';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  CountryListActionSheet,
  CustomAlertActionSheet,
  SoftUpdateActionSheet,
} from '@/common/constants/sheetsAndEvents';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import './globalActionSheets';

beforeEach(() => {
  jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
  return show(
    <GestureHandlerRootView>
      <SheetProvider>{null}</SheetProvider>
    </GestureHandlerRootView>,
  );
});

/** Until a sheet has come or gone. */
const settle = () => act(() => new Promise<void>((done) => setTimeout(done, 300)));

/** Answers what the sheet will have answered, which takes until it closes. */
async function open<Answer>(show: () => Promise<Answer>) {
  const sheet: { answer?: Promise<Answer> } = {};
  await act(() => {
    sheet.answer = show();
  });
  await settle();
  return sheet;
}

it('whoever asks for a country gets the chosen one, or nothing', async () => {
  const names = ['Germany', 'France', 'Denmark'];
  const countryList = names.map((name, index) => ({ name, displayname: name, code: `${index + 45}` }));
  const ask = (showCountryCode: boolean) =>
    open(() =>
      SheetManager.show(CountryListActionSheet, {
        payload: { countryList, actionSheetHeading: 'Where?', showCountryCode },
      }),
    );

  const sheet = await ask(true);
  expect(screen.getByText('(+47)')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Denmark'));
  expect(await act(async () => sheet.answer)).toEqual({ country: countryList[2], index: 2 });
  await settle();
  expect(screen.queryByText('Where?')).toBeNull();

  const other = await ask(false);
  expect(screen.getByText('Denmark')).toBeOnTheScreen();
  expect(screen.queryByText('(+47)')).toBeNull();
  await act(() => void SheetManager.hide(CountryListActionSheet));
  expect(await act(async () => other.answer)).toBeUndefined();
});

it('an alert stays until its opener hides it', async () => {
  const confirmed = jest.fn();
  await open(() =>
    SheetManager.show(CustomAlertActionSheet, {
      payload: {
        aemData: { title: 'Sure?', confirmButtonLabel: 'Yes', cancelButtonLabel: 'No' },
        onConfirmPress: confirmed,
        onCancelPress: () => SheetManager.hide(CustomAlertActionSheet),
      },
    }),
  );
  await fireEvent.press(screen.getByTestId('deleteAccountConfirmButton'));
  expect(confirmed).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('deleteAccountCancelButton'));
  await settle();
  expect(screen.queryByText('Sure?')).toBeNull();
});

it('an update is offered in words of its own where the content has none, and counts as put off when it closes', async () => {
  const closed = jest.fn();
  await open(() =>
    SheetManager.show(SoftUpdateActionSheet, {
      payload: {
        aemData: { title: '', ctaTitle: 'Get it' },
        onSkipPress: () => SheetManager.hide(SoftUpdateActionSheet),
        onCloseSheet: closed,
      },
    }),
  );
  expect(screen.getByText('New update available!')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Get it'));
  expect(closed).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Skip for now'));
  await settle();
  expect(screen.queryByText('Get it')).toBeNull();
  expect(closed).toHaveBeenCalledTimes(1);
});
