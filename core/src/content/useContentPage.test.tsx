import { giveFault, unanswered } from '@test/phone';
import { createAppStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { inCountry } from '@/common/config/fixtures';
import { changeLanguage } from '@/common/locales/language';
import { fetchTermsContentRequest } from './aemUser';
import { useContentPage } from './useContentPage';

const plan = { url: '/en/roveriri/profile/cancel-plan.html', title: 'Stop my plan' };
const contract = { url: '/en/roveriri/profile/cancel-contract.html', title: 'End my contract' };

let store: ReturnType<typeof createAppStore>;
beforeEach(async () => {
  inCountry('GB');
  await changeLanguage('en');
  store = createAppStore();
});

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/** A screen that shows a page; `seen` is all that it was ever handed. */
async function open(url: string, timing?: { always: true; stays: true }) {
  const seen = new Set<string>();
  const { result, rerender, unmount } = await renderHook(
    (address: string) => {
      const page = useContentPage(fetchTermsContentRequest, { input: address, ...timing });
      seen.add(page.data?.header.title ?? page.status);
      return page;
    },
    { wrapper, initialProps: url },
  );
  const shows = (title: string) => waitFor(() => expect(result.current.data?.header.title).toBe(title));
  const fails = () => waitFor(() => expect(result.current.status).toBe('failure'));
  return { seen, result, rerender, unmount, shows, fails };
}

it('never hands out the page of another address, neither while its own loads nor when that fails', async () => {
  const first = await open(plan.url);
  await first.shows(plan.title);
  await giveFault({ match: 'cancel-contract', kind: 'error', status: 500, times: 1 });
  const second = await open(contract.url);
  await second.fails();
  await act(async () => second.result.current.retry());
  await second.shows(contract.title);

  expect([...second.seen]).toEqual(['loading', 'failure', contract.title]);
  // The screen beneath has kept its own.
  expect([...first.seen]).toEqual(['loading', plan.title]);
  await first.rerender(contract.url);
  await first.shows(contract.title);
});

it('asks again for a page that failed when its screen was last open', async () => {
  await giveFault({ match: 'cancel-plan', kind: 'error', status: 500, times: 1 });
  const first = await open(plan.url);
  await first.fails();
  await first.unmount();
  const second = await open(plan.url);
  await second.shows(plan.title);
  expect([...second.seen]).toEqual(['loading', plan.title]);
});

it('gets its page after another screen has overtaken its request', async () => {
  await giveFault({ match: 'cancel-plan', kind: 'silent', times: 1 });
  const first = await open(plan.url);
  const second = await open(contract.url);
  await first.shows(plan.title);
  expect([...second.seen]).toEqual(['loading', contract.title]);
});

it('keeps a page that stays while it is fetched anew, and after that has failed, but not in another language', async () => {
  const names = { always: true, stays: true } as const;
  const first = await open(plan.url, names);
  await first.shows(plan.title);
  await first.unmount();
  await giveFault({ match: 'cancel-plan', kind: 'error', status: 500 });
  for (const time of ['second', 'third']) {
    const page = await open(plan.url, names);
    await page.fails();
    expect([time, ...page.seen]).toEqual([time, plan.title]);
    await page.unmount();
  }
  await changeLanguage('de');
  const german = await open(plan.url, names);
  await german.fails();
  expect([...german.seen]).toEqual(['loading', 'failure']);
});

it('is asked for once by a screen and its parts, and once more at the next opening while no answer has come', async () => {
  await giveFault({ match: 'cancel-plan', kind: 'silent' });
  for (const opening of [1, 2]) {
    const { unmount } = await renderHook(
      () => {
        useContentPage(fetchTermsContentRequest, { input: plan.url });
        useContentPage(fetchTermsContentRequest, { input: plan.url, always: true });
      },
      { wrapper },
    );
    await act(async () => undefined);
    expect(unanswered()).toHaveLength(opening);
    await unmount();
  }
});
