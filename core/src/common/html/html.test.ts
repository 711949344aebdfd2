import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import {
  addBaseUrlToImageSrc,
  createBulletinList,
  extractHeaderAndParagraph,
  getValuesAppliedStyle,
} from './build';
import {
  cleanEmptyParagraphs,
  cleanHtmlSpacing,
  isHTML,
  isSvgXml,
  plainText,
  removeHtmlTags,
  removeUnwantedLinesAndTagsHtml,
  sanitizedHtml,
} from './clean';

test.each([
  [removeHtmlTags, '<p>A&nbsp;B</p>', 'AB'],
  [removeHtmlTags, '<b>Q&amp;A&nbsp;</b>', 'Q&A&nbsp;'],
  [removeHtmlTags, 'a <b', 'a '],
  [removeHtmlTags, undefined, ''],
  [plainText, '<p>&quot;5&nbsp;GB&quot; &amp; more&#8230;</p>', '"5\u00a0GB" & more…'],
  [plainText, 'It&rsquo;s 5&#x20AC; &#9999999; &other;', 'It’s 5€ &#9999999; &other;'],
  [removeUnwantedLinesAndTagsHtml, '<p> </p><p>x</p>\r\n<P>&nbsp</P>', '<p>x</p>'],
  [removeUnwantedLinesAndTagsHtml, '<p>&nbsp;</p>', '<p>&nbsp;</p>'],
  [cleanEmptyParagraphs, '<p>\u00a0</p>\n<p> a</p>', '<p>a</p>'],
  [cleanHtmlSpacing, '<div class="x">&#160;<br/></div><p>x&nbsp;</p>', '<p>x</p>'],
  [cleanHtmlSpacing, '<h2 id="a"> Plans<br></h2>\n<span>a </span>', '<h2 id="a">Plans</h2><span>a</span>'],
  [cleanHtmlSpacing, '<pre>a</pre>', '<pre>a</pre>'],
  [sanitizedHtml, 'a\r\nb\u2028c', 'a b c'],
])('%p tidies %j', (tidy: (html?: string) => string, html, tidied) => expect(tidy(html)).toBe(tidied));

test('line breaks leave a plain text on request', () => {
  expect(removeHtmlTags('x\r\ny', true)).toBe('xy');
  expect(removeHtmlTags('x\ny')).toBe('x\ny');
});

test('HTML and drawings are told from plain text', () => {
  expect(['plain', 'x <B>y</B>', '1 < 2 > 0', 5].map(isHTML)).toEqual([false, true, false, false]);
  expect([' <svg viewBox="0">', '<svgx>', 'https://a/b.svg'].map(isSvgXml)).toEqual([true, false, false]);
});

test('content is built and taken apart', () => {
  expect(createBulletinList(['a', 'b'])).toBe('<ul>\n<li>a</li><li>b</li></ul>\n');
  expect(createBulletinList(undefined)).toBeUndefined();
  expect(extractHeaderAndParagraph('<h2 class="a">Plans</h2><p>One</p><i>x</i><p>Two</p>')).toEqual({
    headerText: 'Plans',
    paragraphTexts: '<p>One</p><p>Two</p>',
  });
  expect(getValuesAppliedStyle('m-mt=16px m-mr=4px')).toEqual({ marginTop: 16, marginRight: 4 });
});

test('pictures of the content site get its address, others keep theirs', () => {
  inCountry('DE');
  const html = '<img class="a" src="/content/a.png" alt="A"><img src="https://b.example/b.png">';
  expect(addBaseUrlToImageSrc(html)).toBe(html.replace('/content', `${Config.aemUrl}/content`));
});
