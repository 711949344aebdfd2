import { phone } from '@test/device/_phone';
import { currentScreen, findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import type { RouteParams } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import * as os from '@/platform/device/os';
import { saveDocument } from '@/platform/files/downloads';
import { files } from '@/platform/files/files';
import { toast } from '@/platform/screen/toast';
import { holdSheetsBack } from '@/platform/screen/useStage';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { customer } from '@/state/user/customer';
import { FilePickerMode, useFilePicker } from './useFilePicker';

beforeEach(() => void jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined));

const scan = (uri: string, name: string) => ({ uri, name, mimeType: 'application/pdf', size: 4 });

describe('files to attach', () => {
  it('keeps files of one name apart, and gives names as they are', async () => {
    for (const letter of ['a', 'b']) phone.files.set(`file:///cache/${letter}`, Buffer.from(letter));
    phone.user.picks = [
      scan('file:///cache/a', 'Zähler/Scan.pdf'),
      scan('file:///cache/b', 'Scan.pdf'),
      scan('file:///gone', ''),
      scan('file:///cache/a', 'one too many'),
    ];
    const { result } = await renderHook(useFilePicker);
    const { pickFiles } = result.current;
    const picked = await act(() => pickFiles({ limit: 3, includeBase64: true }));
    expect(picked).toEqual([
      {
        uri: expect.stringMatching(/^file:\/\/\/documents\/.*\/Scan\.pdf$/),
        fileName: 'Zähler/Scan.pdf',
        fileSize: 4,
        type: 'application/pdf',
        base64: 'YQ==',
      },
      {
        uri: expect.stringMatching(/\/Scan\.pdf$/),
        fileName: 'Scan.pdf',
        fileSize: 4,
        type: 'application/pdf',
        base64: 'Yg==',
      },
      { uri: 'file:///gone', fileName: 'attachment', fileSize: 4, type: 'application/pdf' },
    ]);
    expect(new Set(picked.map(({ uri }) => uri)).size).toBe(3);
    expect(result.current).toMatchObject({ isPicking: false, wasCancelled: false, pickFiles });
  });

  it('knows when the customer chose none', async () => {
    const { result } = await renderHook(useFilePicker);
    const pick = (options: object) => act(() => result.current.pickFiles(options));
    expect(await pick({})).toEqual([]);
    expect(result.current).toMatchObject({ isPicking: false, wasCancelled: true });
    expect(await pick({ limit: 0 })).toEqual([]);
    expect(result.current.wasCancelled).toBe(true);
    expect(await pick({ mode: FilePickerMode.PHOTO_LIBRARY })).toEqual([]);
    expect(result.current.wasCancelled).toBe(false);
  });
});

describe('the document viewer', () => {
  const opener = ScreenMap.CallSupportScreen;
  const documents = 'http://localhost:4400/gateway/documents/contract-summary';

  /** Over another page, so that one step back can be told from two. */
  const open = (params: RouteParams['PDFViewerScreen']) =>
    openScreen({ guestIn: 'GB' }, ScreenMap.PDFViewerScreen, params, { before: () => goTo(opener) });

  const watchToasts = () => jest.spyOn(toast, 'show').mockReset().mockReturnValue(undefined);

  it.each([
    [{ isTerms: true, header: 'Guide' }, 'Terms'],
    [{ isFromOrderDetails: true }, 'Contract Summary'],
    [{ header: 'Guide' }, 'Guide'],
  ])('%p is titled %s', async (params, title) => {
    await open({ item: `${documents}/110015.pdf`, ...params });
    expect(screen.getByRole('heading', { name: title })).toBeVisible();
  });

  it('saves the document, and returns to the plan that it was opened from', async () => {
    const log = jest.spyOn(LogsManager.getInstance(), 'logContractSummaryPDFDownloaded');
    const queueDetails = { queueProduct: { id: '110015' } };
    const store = await open({
      item: `${documents}/110015.pdf`,
      queueDetails,
      buttons: true,
      pdfDownloadTile: 'Keep it',
      pdfCloseTile: 'Done',
    });
    await fireEvent.press(screen.getByRole('button', { name: 'Keep it' }));
    await waitFor(() => expect(log).toHaveBeenCalledWith(true));
    expect(phone.files.get('file:///downloads/Contract.pdf')?.subarray(0, 4).toString()).toBe('%PDF');

    await fireEvent.press(screen.getByRole('button', { name: 'Done' }));
    expect(store.getState().oldReducer.queuePlanProductDetails).toBe(queueDetails);
    expect(currentScreen().name).toBe(opener);
  });

  it('hands no document to the customer who comes next', async () => {
    const page = { item: `${documents}/110015.pdf`, buttons: true, pdfDownloadTile: 'Keep it' };
    await openScreen('emma', ScreenMap.PDFViewerScreen, page);
    await untilAnswered();
    await giveFault({ match: '/110015.pdf', kind: 'slow', ms: 100, times: 1 });
    await fireEvent.press(screen.getByRole('button', { name: 'Keep it' }));
    await act(async () => customer.signedIn({ email: 'isla@tuvora.example', crmId: 'isla', msisdn: null }));
    await untilAnswered();
    expect([...phone.files.keys()].filter((name) => name.includes('/downloads/'))).toEqual([]);
  });

  it.each([
    ['GB', 'with', expect.objectContaining({ channel: 'App' })],
    ['NL', 'without', {}],
  ] as const)('asks for a contract in %s %s the app’s headers', async (guestIn, _, headers) => {
    const item = `${documents}/110015.pdf`;
    const page = { item, buttons: true, pdfDownloadTile: 'Keep it' };
    await openScreen({ guestIn }, ScreenMap.PDFViewerScreen, page);
    const fetched = jest.spyOn(global, 'fetch');
    await fireEvent.press(screen.getByRole('button', { name: 'Keep it' }));
    await waitFor(() => expect(fetched).toHaveBeenCalledWith(item, expect.objectContaining({ headers })));
  });

  it('lets the customer of an iPhone choose where it goes, and leaves nothing in the app', async () => {
    jest.replaceProperty(os, 'phoneOS', 'ios');
    const share = jest
      .spyOn(Share, 'share')
      .mockResolvedValue({ action: Share.sharedAction, activityType: undefined });
    await open({ item: `${documents}/110015.pdf`, buttons: true, pdfDownloadTile: 'Keep it' });
    await fireEvent.press(screen.getByRole('button', { name: 'Keep it' }));
    const url = 'file:///cache/saved/Contract.pdf';
    await waitFor(() => expect(share).toHaveBeenCalledWith({ url }));
    const held = () => [...phone.files.keys()].filter((name) => name.endsWith('.pdf'));
    expect(held()).toEqual([expect.stringMatching(/^file:\/\/\/cache\/\w+\.pdf$/), url]);
    files.forgetAll();
    expect(held()).toEqual([]);
    jest.restoreAllMocks();
  });

  it('doesn’t offer it on an iPhone whose customer signs out first', async () => {
    jest.replaceProperty(os, 'phoneOS', 'ios');
    const endLoader = holdSheetsBack();
    const saving = saveDocument('Contract.pdf', '');
    await waitFor(() => expect([...phone.files.keys()]).toContain('file:///cache/saved/Contract.pdf'));
    files.forgetAll();
    endLoader();
    expect(await saving).toBe(false);
    jest.restoreAllMocks();
  });

  it('tells whoever has gone elsewhere that there is no document when they return', async () => {
    const show = watchToasts();
    await giveFault({ match: '/0.pdf', kind: 'slow', ms: 1000 });
    await open({ item: `${documents}/0.pdf` });
    await goTo(ScreenMap.HelpScreen);
    await untilAnswered();
    expect([show.mock.calls.length, currentScreen().name]).toEqual([0, ScreenMap.HelpScreen]);
    await goBack();
    await findScreen(opener);
    expect(show).toHaveBeenCalledTimes(1);
  });

  it('leaves once when there is no document, and tells no address', async () => {
    const show = watchToasts();
    await open({ item: `${documents}/0.pdf?token=secret` });
    await findScreen(opener);
    expect(show).toHaveBeenCalledTimes(1);
    expect(JSON.stringify(show.mock.calls)).not.toMatch(/secret|localhost/);
  });
});
