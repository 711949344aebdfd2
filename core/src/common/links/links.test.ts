import { Config } from '@/common/config/config';
import { inCountry, withConfigJs } from '@/common/config/fixtures';
import {
  convertHtmlUrlToJson,
  extractLinkFromurl,
  extractPromoFromLink,
  getAemPageName,
  getConfiguredURL,
  getFinalPath,
  getIdentifierFromUrl,
  getUrlTitle,
  removeDomainFromUrl,
  youtubeUrlParser,
} from './contentAddress';
import {
  addAppParam,
  appendUTMLinkParameter,
  removeHeaderFooterFromWebURL,
  requiresUtmParams,
} from './linkParameters';
import { getAuthInjectedScript, getSogAuthInjectedScript } from './tokenScripts';
import { isSafeAddress, isUnder, toContentUrl } from './url';

beforeEach(() => {
  withConfigJs({});
  inCountry('GB');
});

test.each([
  ['/en/offers.html', '{site}/en/offers.html'],
  ['en/offers.html?from=https://x.example', '{site}/en/offers.html?from=https://x.example'],
  ['about:///en/offers.html', '{site}/en/offers.html'],
  ['about://', '{site}'],
  ['about:blank', '{site}/blank'],
  ['about:javascript:alert(1)', null],
  ['', '{site}'],
  ['http://shop.example/a', 'http://shop.example/a'],
  ['tel:+447700900123', 'tel:+447700900123'],
  ['javascript:alert("https")', null],
  ['intent://scan#Intent;end', null],
])('the link %j leads to %j', (link, address) => {
  expect(toContentUrl(link)).toBe(address?.replace('{site}', Config.aemUrl!) ?? null);
});

test.each([
  ['https://a.example/gateway', true],
  ['https://a.example/gateway/graphql', true],
  ['https://a.example/gateway-x', false],
  ['https://a.example/gateway/../x', false],
  ['https://a.example.evil.example/gateway', false],
  ['http://a.example/gateway', false],
])('%s lies under the gateway: %s', (address, expected) => {
  expect(isUnder(address, 'https://a.example/gateway')).toBe(expected);
});

test.each([
  ['https://pay.example/1', true],
  ['http://localhost:4400/documents/1.pdf', true],
  ['http://localhost:4401/documents/1.pdf', false],
  ['http://pay.example/1', false],
  ['tel:0900123', false],
  ['file:///etc/passwd', false],
  ['javascript:alert(1)', false],
  ['/documents/1.pdf', false],
  [null, false],
])('a document or a payment page at %s may open: %p', (address, isSafe) => {
  Config.epcUrl = 'http://localhost:4400/gateway';
  expect(isSafeAddress(address)).toBe(isSafe);
});

test('pictures may bring their data along', () => {
  expect(getConfiguredURL('data:image/png;base64,AA')).toBe('data:image/png;base64,AA');
  expect(getConfiguredURL('about:///content/a.png')).toBe(`${Config.aemUrl}/content/a.png`);
});

test('parameters go where the website finds them, once', () => {
  const marked = appendUTMLinkParameter('/en/help.html#top', 'a b&c', true);
  expect(marked).toBe('/en/help.html?utm_source=TuvoraUK&utm_medium=App&utm_campaign=a%20b%26c#top');
  expect(appendUTMLinkParameter(marked, 'other')).toBe(marked);
  expect(appendUTMLinkParameter('/a?utm_medium=push')).toBe('/a?utm_medium=push&utm_source=Tuvora');
  expect(appendUTMLinkParameter('mailto:help@tuvora.example')).toBe('mailto:help@tuvora.example');
  expect(appendUTMLinkParameter(undefined)).toBe('');

  expect(requiresUtmParams('/a')).toBe('/a');
  withConfigJs({ appFeatureFlags: { enableUtmParamsForLinks: true } });
  expect(requiresUtmParams('/a')).toBe('/a?utm_source=Tuvora&utm_medium=mobile_app');

  expect(addAppParam('/en/rewards')).toBe('/en/rewards?app');
  expect(addAppParam('/en/rewards?x=1')).toBe('/en/rewards?x=1&app');
  expect(addAppParam('/en/rewards?app&x=1')).toBe('/en/rewards?app&x=1');
  expect(removeHeaderFooterFromWebURL('/a?b=1')).toBe('/a?b=1&header=false&footer=false&downloadApp=false');
});

test('the parts of a page address', () => {
  expect(convertHtmlUrlToJson('/en/help/faq.html?a=1')).toBe('/en/help/faq.model.json?a=1');
  expect(convertHtmlUrlToJson('/en/htmlguide.html')).toBe('/en/model.jsonguide.model.json');
  expect(getUrlTitle('/en/a/b.html?x=1')).toBe('b.html?x=1');
  expect(getUrlTitle('/en/shop/')).toBe('');
  expect(getAemPageName('/en/shop/sim-only.html?tab=2')).toBe('sim-only');
  expect(extractLinkFromurl('/en/shop/sim-only.html')).toBe('sim-only');
  expect(extractLinkFromurl('/en/shop')).toBeUndefined();
  expect(getIdentifierFromUrl('activeTab', '/x.html?activeTab=2&y=3')).toBe('2');
  expect(getIdentifierFromUrl('activeTab', '/x.html?activeTab=')).toBe('');
  expect(getIdentifierFromUrl('activeTab', '/x.html?activeTab')).toBeNull();
  expect(getIdentifierFromUrl('activeTab', '/x.html#a=1?activeTab=2')).toBe('2');
});

test.each([
  ['/x.html?a=1&promo=U1VN==&b=2', 'U1VN=='],
  ['/x.html#/offers?promo=SUMMER', 'SUMMER'],
  ['/x.html?nopromo=1', null],
  [undefined, null],
])('the promotion of %s is %s', (link, promotion) => {
  expect(extractPromoFromLink(link)).toBe(promotion);
});

test('a page of the country’s own site gives its path, and another host none', () => {
  expect(removeDomainFromUrl(`${Config.aemUrl}/en/plans/x.html?promo=1`)).toBe('/en/plans/x.html?promo=1');
  const german = `${Config.aemUrlDE}/de/plans/x.html`;
  expect(removeDomainFromUrl(german)).toBe(german);
  expect(removeDomainFromUrl('https://evil.example/de/x.html')).toBe('https://evil.example/de/x.html');
});

test('a country may rename the pages of a journey', () => {
  expect(getFinalPath('/personal-details?a=1')).toBe('/personal-details');
  withConfigJs({ journeyPages: '{"/personal-details":"/gegevens"}' });
  expect(getFinalPath({ pathname: '/personal-details' })).toBe('/gegevens');
  withConfigJs({ journeyPages: '{broken' });
  expect(getFinalPath('/personal-details')).toBe('/personal-details');
});

test.each([
  ['https://www.youtube.com/watch?v=abcdefghijk&t=3', 'abcdefghijk'],
  ['https://youtu.be/abcdefghijk', 'abcdefghijk'],
  ['https://www.youtube.com/embed/abcdefghijk?rel=0', 'abcdefghijk'],
  ['https://www.youtube.com/watch?v=short', false],
])('%s shows the video %s', (link, id) => expect(youtubeUrlParser(link)).toBe(id));

/** Runs a script as the page of an address would, and answers the cookies that it sets. */
function cookiesSetBy(script: string, address: string): string[] {
  const cookies: string[] = [];
  const page = {
    set cookie(cookie: string) {
      cookies.push(cookie);
    },
  };
  new Function('document', 'location', script)(page, new URL(address));
  return cookies;
}

test('a page gets the token only on its own site, and only a sound one', () => {
  const site = `${Config.aemUrl}/en/help.html`;
  const script = getAuthInjectedScript('to"ken</script>', '_', 'app-token');
  expect(script).not.toContain('</script>');
  expect(cookiesSetBy(script, site)).toEqual(['app-token=to"ken</script>']);
  expect(cookiesSetBy(script, 'https://evil.example/')).toEqual([]);
  for (const none of ['_', '', 'a; domain=evil.example']) {
    expect(cookiesSetBy(getAuthInjectedScript(none, '_', 'app-token'), site)).toEqual([
      'app-token=; max-age=0',
    ]);
  }

  const community = getSogAuthInjectedScript('token', '_', 'session', '.tuvora.example', 'Fri, 01 Jan 2038');
  expect(cookiesSetBy(community, 'https://community.tuvora.example/')).toEqual([
    expect.stringContaining('session=; domain=.tuvora.example; path=/; expires=Thu, 01 Jan 1970'),
    'session=token; domain=.tuvora.example; path=/; expires=Fri, 01 Jan 2038; SameSite=None; Secure;',
  ]);
  expect(cookiesSetBy(community, 'https://nottuvora.example/')).toEqual([]);
});
