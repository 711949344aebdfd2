import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import { holdsPicture, readInfoBlock, tidyDutchText } from './dutchText';

it.each([
  // Empty headings go first, and then nothing else does.
  [
    '<h4> &nbsp;</h4><span class="strikeThrough">€ 12</span><h2></h2>',
    '<span class="strikeThrough">€ 12</span><h2></h2>',
  ],
  ['<span class="strikeThrough">€ 12</span><h2></h2>', '<span class="strikeThrough">€ 12</span><h2></h2>'],
  ['<h2>&nbsp;</h2><h2 id="a"></h2><p>Bellen</p>', '<h2 id="a"></h2><p>Bellen</p>'],
  ['<p>Zie <a href="/nl/hulp.html">hulp</a></p>', '<p>Zie hulp</p>'],
])('%s is shown as %s', (html, shown) => expect(tidyDutchText(html)).toBe(shown));

it('shows a text in white on the dark ground of a pop-up', () => {
  const html = '<p style="background-color: #fff; font-weight: bold; color: #000; font-size: 9px">Data</p>';
  expect(tidyDutchText(html, true)).toBe('<p style=" font-weight: bold; color: #ffffff;">Data</p>');
});

it('takes a block with badges apart', () => {
  inCountry('NL');
  const line = (badge: string, text: string) =>
    `<p><span><span class="capsuleBadge" style="background-color: #00A6EB;">${badge}</span></span> ${text}</p>`;
  const text = `<h2>Wat krijg je?</h2><img src="/a.png">${line('Bel', '100 min')}${line('Data', '5 GB')}`;
  expect(holdsPicture(text)).toBe(true);
  expect(readInfoBlock({ text, id: 7 })).toMatchObject({
    data: { id: 7, text: text.replace('/a.png', `${Config.aemUrl}/a.png`) },
    headerText: 'Wat krijg je?',
    badgeColor: '#00A6EB',
    badges: [
      { badge: 'Bel', text: ' 100 min' },
      { badge: 'Data', text: ' 5 GB' },
    ],
  });
});
