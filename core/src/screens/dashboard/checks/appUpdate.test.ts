import { waitFor } from '@testing-library/react-native';
import { SheetManager } from 'react-native-actions-sheet';
import { Config } from '@/common/config/config';
import { ConfigManager } from '@/common/remote/ConfigManager';
import type { Dynamic } from '@/common/types/dynamic';
import { device } from '@/platform/device/device';
import { checkSoftAndHardVerion, getStoredVersionInfo } from './appUpdate';

/** The dashboard's state, as far as an update is concerned. */
function dashboard(state: object = {}) {
  const view = { softUpdateSheetState: null, ...state };
  return { view, latest: () => view, set: (change: object) => Object.assign(view, change) } as Dynamic;
}

test.each([
  ['5.2.0', { hardVersion: '5.3.0', softVersion: '5.4.0' }, { hardUpdateVisible: true }],
  ['5.3.0', { hardVersion: '5.3.0', softVersion: '5.4.0' }, { softUpdateAvailable: true }],
  ['5.4.0', { hardVersion: '5.0.0', softVersion: '5.4.0' }, {}],
  // Nobody is sent to the store by half a configuration.
  ['5.2.0', { softVersion: '5.4.0' }, {}],
  ['5.2.0', { hardVersion: '0.0.0', softVersion: '5.4.0' }, {}],
])('version %s, where %j are asked for', async (installed, versions, expected) => {
  jest.replaceProperty(device, 'appVersion', installed);
  ConfigManager.getInstance().setContent({
    'versions-info-1': { [Config.ENV ?? '']: { [`${Config.countryCode}`]: versions } },
  });
  const model = dashboard();
  await checkSoftAndHardVerion(model);
  expect(model.view).toEqual({ softUpdateSheetState: null, ...expected });
});

test('a newer version is offered in a sheet once; after that the page says so', async () => {
  const show = jest.spyOn(SheetManager, 'show').mockResolvedValue(undefined);
  // The dashboard may be there before what draws the sheets.
  const host = jest.spyOn(SheetManager, 'context').mockReturnValueOnce(undefined as never);
  host.mockImplementation(() => {
    expect(show).not.toHaveBeenCalled();
    return 'global';
  });
  const open = async () => {
    const model = dashboard({ softUpdateAvailable: true, configJs: { appUpdateAlerts: { softUpdate: {} } } });
    await getStoredVersionInfo(model);
    return model;
  };
  const first = await open();
  expect(first.view.softUpdateSheetState).toBe(true);
  await waitFor(() => expect(show).toHaveBeenCalled());
  const [[, sheet]]: Dynamic = show.mock.calls;
  sheet.payload.onCloseSheet();
  expect(first.view.softUpdateSheetState).toBe(false);

  const second = await open();
  expect([show.mock.calls.length, second.view.softUpdateSheetState]).toEqual([1, false]);
});
