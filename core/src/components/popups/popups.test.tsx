import { show } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inCountry } from '@/common/config/fixtures';
import { UserTypeIdentifier } from '@/common/enums/users';
import { dispatch } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { updateUser } from '@/gateway/store/oldActions';
import { consentManager } from '@/platform/vendors/consentManager';
import { ConfirmCancelPopUpModal } from './ConfirmCancelPopUpModal';
import { CountriesDisplayPopup } from './CountriesDisplayPopup';
import { LegalRegistrationPopup } from './LegalRegistrationPopup';
import { PlanPopup } from './PlanPopup';
import { WebViewModal } from './WebViewModal';

const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));
const pressBeside = () =>
  fireEvent.press(screen.getByTestId('modalBackdrop', { includeHiddenElements: true }));

beforeEach(() => {
  inCountry('GB');
});

it('plans show what they cost, and one that is taken leaves the list open', async () => {
  const taken = jest.fn();
  const closed = jest.fn();
  const plans = [
    { id: '1', dataText: '5 GB', amount: 0 },
    { id: '2', dataText: '20 GB', amount: 12.55, days: '30 days', list: ['5G'] },
  ];
  await show(<PlanPopup isVisible plans={plans} onPlanSelected={taken} onClose={closed} />);
  expect(screen.getByText('Plans')).toBeOnTheScreen();
  expect(screen.getAllByText(/£/)).toHaveLength(1);
  expect(screen.getByText('£12.55')).toBeOnTheScreen();
  await fireEvent.press(screen.getAllByRole('button', { name: 'Select' })[1]!);
  expect(taken).toHaveBeenCalledWith(plans[1]);
  expect(closed).not.toHaveBeenCalled();
  await pressBeside();
  expect(closed).toHaveBeenCalledTimes(1);
  expect(screen.getByText('20 GB')).toBeOnTheScreen();
});

it('consent is given anew each time that a question comes', async () => {
  const confirmed = jest.fn();
  const question = (isVisible: boolean, inputs = {}) => (
    <ConfirmCancelPopUpModal
      isVisible={isVisible}
      isCheckBox
      enableBrfModal
      consentText="I agree"
      onConfirm={confirmed}
      {...inputs}
    />
  );
  const { rerender } = await show(question(true));
  await press('Confirm');
  await fireEvent.press(screen.getByText('I agree'));
  await press('Confirm');
  expect(confirmed).toHaveBeenCalledTimes(1);

  await rerender(question(false));
  await waitFor(() => expect(screen.queryByText('I agree')).toBeNull());
  await rerender(question(true));
  await press('Confirm');
  expect(confirmed).toHaveBeenCalledTimes(1);

  await rerender(question(true, { isConfirmButtonDisabled: true }));
  await fireEvent.press(screen.getByText('I agree'));
  await press('Confirm');
  expect(confirmed).toHaveBeenCalledTimes(1);
});

it('countries stand in the order of their names, those of the plan first of all', async () => {
  const named = (...names: string[]) =>
    names.map((countryName) => ({ countryName, countryCode: countryName.slice(0, 2) }));
  const countries = named('Spain', 'Österreich', 'Chad');
  const shown = () =>
    screen.getAllByText(/^(Spain|Österreich|Chad|Peru)$/).map(({ props }) => props.children);
  const { rerender } = await show(
    <CountriesDisplayPopup visible countryList={countries} planItem={{ planInfo: { countryList: [] } }} />,
  );
  expect(shown()).toEqual(['Chad', 'Österreich', 'Spain']);
  expect(countries[0]?.countryName).toBe('Spain');
  const planItem = { planInfo: { countryList: named('Peru') } };
  await rerender(<CountriesDisplayPopup visible countryList={countries} planItem={planItem} />);
  expect(shown()).toEqual(['Peru']);
});

it('who signed in can go on to the registration of a SIM, and only a control closes the notice', async () => {
  const closed = jest.fn();
  const goOn = jest.fn();
  await show(<LegalRegistrationPopup isVisible onPressClose={closed} onPressNavigationButton={goOn} />);
  await act(() => void dispatch(fetchConfigContentRequest()));
  await waitFor(() => expect(screen.getByText('Register your SIM')).toBeOnTheScreen());
  expect(screen.queryByText('GO TO DASHBOARD')).toBeNull();
  await act(() => void dispatch(updateUser({ type: UserTypeIdentifier.REGISTERED_USER } as Dynamic)));
  await press('GO TO DASHBOARD');
  expect(goOn).toHaveBeenCalledTimes(1);
  await pressBeside();
  expect(closed).not.toHaveBeenCalled();
});

describe('a web page in a window', () => {
  const given = 'var OTExternalConsent = {"groups":"C0002:1"};';
  const pageScript = () => screen.getByTestId('web-view').props.injectedJavaScriptBeforeContentLoaded;

  it.each([
    ['what the customer agreed to', async () => given, 'window.OTExternalConsent = {"groups":"C0002:1"};;'],
    ['nothing that is no consent', async () => 'alert("Hello, this is no consent")', ''],
    ['nothing when the consent manager fails', () => Promise.reject(new Error('down')), ''],
  ])('is told %s', async (_, answer, script) => {
    jest.spyOn(consentManager, 'webViewScript').mockImplementation(answer);
    await show(<WebViewModal defaultVisible uri="https://a.example/help" />);
    await waitFor(() => expect(pageScript()).toBe(script));
  });

  it('can be tried again when it did not load', async () => {
    await show(<WebViewModal defaultVisible uri="https://a.example/help" />);
    await fireEvent(await screen.findByTestId('web-view'), 'error', { nativeEvent: { description: 'Lost' } });
    expect(screen.queryByTestId('web-view')).toBeNull();
    await press('Try again');
    screen.getByTestId('web-view');
  });

  it('closes for good by its cross, and shows documents as such', async () => {
    jest.spyOn(consentManager, 'webViewScript').mockReturnValue(new Promise(() => {}));
    const closed = jest.fn();
    await show(<WebViewModal defaultVisible uri="https://a.example/terms.PDF" onPressClose={closed} />);
    expect(screen.queryByRole('progressbar')).toBeNull();
    await press('CLOSE');
    expect(closed).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(screen.queryByLabelText('Web page')).not.toBeOnTheScreen());
  });
});

it('a pop-up shows what its caller gives it', async () => {
  await show(
    <PlanPopup content name="Result" isVisible>
      <Text>Thanks</Text>
    </PlanPopup>,
  );
  expect(screen.getByText('Thanks')).toBeOnTheScreen();
  expect(screen.queryByText('Plans')).toBeNull();
});
