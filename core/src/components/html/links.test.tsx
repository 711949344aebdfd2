import { navigation, opened, show } from '@test/show';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { inCountry, withConfigJs } from '@/common/config/fixtures';
import { followLink } from '@/common/slots';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { AppHtmlRenderer } from './AppHtmlRenderer';
import { HTMLTextComponent } from './HTMLTextComponent';
import { ListItemComponent } from './ListItemComponent';
import { RichHTMLTextComponent } from './RichHTMLTextComponent';

beforeEach(() => {
  inCountry('GB');
  followLink.fill((link) => void opened.push({ followed: link }));
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => void opened.push(address));
  jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
});

async function showText(text: ReactElement) {
  const shown = await show(text);
  withConfigJs({ appFeatureFlags: { enableUtmParamsForLinks: true } });
  return shown;
}

const mark = 'utm_source=Tuvora&utm_medium=mobile_app';

it.each([
  ['/en/terms.pdf', { name: 'WebViewerScreen', params: { item: '/en/terms.pdf' } }],
  [
    'https://a.example/terms.pdf',
    { name: 'WebViewerScreen', params: { item: 'https://a.example/terms.pdf' } },
  ],
  ['/en/offers.html', { followed: '/en/offers.html' }],
  ['https://a.example/help', `https://a.example/help?${mark}`],
  ['http://a.example/help', `http://a.example/help?${mark}`],
  ['tel:+442012345678', 'tel:+442012345678'],
])('a press on a link to %s leads there', async (link, target) => {
  const links = { navigation, onAnchorPress: () => opened.push('closed') };
  const { rerender } = await showText(
    <HTMLTextComponent text={`<p>See <a href="${link}">this</a>.</p>`} {...links} />,
  );
  await fireEvent.press(screen.getByText('this'));
  expect(opened).toEqual(['closed', target]);

  await rerender(
    <RichHTMLTextComponent text={`<p>Or <a href="${link}">that</a></p>`} navigation={navigation} />,
  );
  await fireEvent.press(screen.getByText('that'));
  expect(opened.slice(2)).toEqual([target]);
});

it('leads a new owner back to the change of ownership after signing in', async () => {
  const text = '<p><a href="/en/login.html">Log in</a></p>';
  await showText(<HTMLTextComponent text={text} navigation={navigation} currentFlow="CHANGEOWNERSHIP" />);
  await fireEvent.press(screen.getByText('Log in'));
  expect(opened).toEqual([{ name: 'LOGIN' }]);
});

it('reads texts as texts: nothing in them runs, and what could is no link', async () => {
  const text =
    '<p onclick="alert(1)">Hello<script>alert(2)</script> <a href="javascript:alert(3)">you</a></p><iframe src="https://a.example">x</iframe>';
  await showText(<HTMLTextComponent text={text} navigation={navigation} />);
  await fireEvent.press(screen.getByText(/you/));
  expect(opened).toEqual([]);
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.queryByText(/alert|x/)).toBeNull();
});

it('keeps the words of tags that it doesn’t know, and leaves out what runs, embeds or takes input', async () => {
  const text =
    '<center>Only <font color="red">until</font> <nobr>Sunday</nobr></center><new-box><p>and Monday</p></new-box>' +
    '<table><caption>Prices</caption><colgroup><col></colgroup><tr><td><label>10 GB</label></td></tr></table>' +
    '<details><summary>More</summary>for you</details><!-- gone -->' +
    '<form>gone<input value="gone"></form><template>gone</template><noscript>gone</noscript>' +
    '<svg><text>gone</text></svg><object>gone</object><button>gone</button><style>p { gone }</style>';
  await showText(<HTMLTextComponent text={text} navigation={navigation} />);
  expect(screen.root).toHaveTextContent('Only until Sundayand MondayPrices10 GBMorefor you');
});

it('offers to tell more about a Dutch text only where somebody does', async () => {
  inCountry('NL');
  const asked = jest.fn();
  const data = { text: '<h2>Data bundles</h2><p><img src="/data.png">For a day</p>' };
  const { rerender } = await showText(<RichHTMLTextComponent data={data} currentFlow="model" />);
  expect(screen.getByRole('heading', { name: 'Data bundles' })).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();

  await rerender(<RichHTMLTextComponent data={data} onPressInfoData={asked} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Data bundles' }));
  expect(asked).toHaveBeenCalledWith({ text: expect.stringMatching(/src="http.*\/data\.png"/) });
});

it('opens links in a list on the website, and the countries of an offer in the app', async () => {
  const title =
    '<p><a href="/en/roaming.html">Roaming</a> in <a href="/en/countryList" target="_popup">42 countries</a></p>';
  const showCountries = () => opened.push('countries');
  await showText(<ListItemComponent title={title} isListPlanItemRichText onPressHtmlLink={showCountries} />);
  await fireEvent.press(screen.getByText('Roaming'));
  await fireEvent.press(screen.getByText('42 countries'));
  expect(opened).toEqual([`${Config.aemUrl}/en/roaming.html?${mark}`, 'countries']);
});

it('opens links that nobody routes on the website', async () => {
  await showText(<AppHtmlRenderer source={{ html: '<p><a href="/en/roaming.html">Roaming</a></p>' }} />);
  await fireEvent.press(screen.getByText('Roaming'));
  expect(opened).toEqual([`${Config.aemUrl}/en/roaming.html`]);
});
