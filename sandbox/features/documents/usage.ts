/*
 * Gives a customer the kept uses of one line, as a PDF or as a spreadsheet. The route looks up the
 * line, filters its uses by type and days, and then either hands them to the sheet writer or lays
 * them out with the pen. Both forms share the filter and the names of the kinds, but the sheet
 * keeps raw numbers where the PDF has formatted text. The period in the PDF relies on the uses
 * coming newest first.
 */
import type { Language } from '@sandbox/core/customers';
import { customerOf, type Feature } from '@sandbox/core/feature';
import { type Line, ownLine } from '@sandbox/core/lines';
import { type Texts, textIn } from '@sandbox/core/texts';
import { formatData, type KeptUse, keptUsesOf } from '@sandbox/core/usage';
import { languageOfCall } from '../services/servicePage';
import { words } from '../site/words';
import { usageTypes } from '../support/engagement';
import { answerPdf, labels, longDate, moneyOf } from './paper';

/**
 * Keyed by the type of a use, so a new type won't compile until it has a name here.
 */
const kinds: Record<KeptUse['type'], Texts> = {
  VOICE: ['Call', 'Anruf', 'Gesprek', 'Appel', 'Opkald'],
  SMS: ['Text', 'SMS', 'Sms', 'SMS', 'Sms'],
  DATA: words.data,
};
const texts = {
  heading: ['Your usage', 'Ihr Verbrauch', 'Je verbruik', 'Votre consommation', 'Dit forbrug'],
  period: ['Period', 'Zeitraum', 'Periode', 'Période', 'Periode'],
  what: ['What', 'Was', 'Wat', 'Quoi', 'Hvad'],
  howMuch: ['How much', 'Wie viel', 'Hoeveel', 'Quantité', 'Mængde'],
  number: ['Number', 'Rufnummer', 'Nummer', 'Numéro', 'Nummer'],
  minutes: ['Minutes', 'Minuten', 'Minuten', 'Minutes', 'Minutter'],
  data: ['Data (MB)', 'Daten (MB)', 'Data (MB)', 'Internet (Mo)', 'Data (MB)'],
  nothing: [
    'Nothing was used in these days.',
    'In diesen Tagen wurde nichts verbraucht.',
    'In deze dagen is er niets verbruikt.',
    'Rien n’a été consommé pendant ces jours.',
    'Der er intet brugt i disse dage.',
  ],
} satisfies Record<string, Texts>;

/** "2025-03-05", by the clock of this machine: the app names days by the customer's. */
const localDay = (date: Date) => date.toLocaleDateString('sv');

/** "29/12 07:40" */
const shortDate = (language: Language, date: Date) =>
  date
    .toLocaleString(language === 'en' ? 'en-GB' : language, {
      day: 'numeric',
      month: 'numeric',
      hour: '2-digit',
      minute: '2-digit',
    })
    .replace(',', '');

/** What the filter of the app leaves. */
const wantedOf = (line: Line, { types, startDate, endDate }: Record<string, string>) =>
  keptUsesOf(line).filter(
    ({ type, date }) =>
      (!types || type === usageTypes[types]) &&
      (!startDate || localDay(date) >= startDate) &&
      (!endDate || localDay(date) <= endDate),
  );

/** "4:05" */
const durationOf = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** Numbers as numbers and days as days, to go on reckoning with. */
async function sheetOf(uses: KeptUse[], language: Language, name: string) {
  const say = (text: Texts) => textIn(language, text);
  // Loaded on the first request for a sheet, so that a PDF never has to wait for it.
  const { default: write } = await import('write-excel-file/node');
  // Titles, cells and column widths are matched by position alone: a new column needs an entry in
  // all three.
  const titles = [labels.date, texts.what, texts.number, texts.minutes, texts.data, labels.cost];
  // Seconds become minutes with two decimals: 245 / 0.6 is 408.3, rounded to 408, which gives
  // 4.08. Empty cells are null, but a use without a cost counts as 0.00. Zero megabytes is written
  // as 0, while zero seconds leaves its cell empty.
  const sheet = await write(
    [
      titles.map((title) => ({ value: say(title), fontWeight: 'bold' as const })),
      ...uses.map((use) => [
        // A sheet knows no time zones: it shows the hour that UTC has.
        {
          value: new Date(use.date.getTime() - use.date.getTimezoneOffset() * 60_000),
          format: 'dd/mm/yyyy hh:mm',
        },
        say(kinds[use.type]),
        use.target ? `+${use.target}` : null,
        use.seconds ? Math.round(use.seconds / 0.6) / 100 : null,
        use.megabytes === undefined ? null : Math.round(use.megabytes * 10) / 10,
        { value: (use.cost ?? 0) / 100, format: '0.00' },
      ]),
    ],
    { sheet: name, columns: [18, 10, 20, 10, 14, 10].map((width) => ({ width })) },
  );
  return new Response(new Uint8Array(await sheet.toBuffer()), {
    headers: { 'content-type': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet' },
  });
}

export const usage: Feature = {
  rest(app) {
    app.get('/api/usageHistory', (context) => {
      const { msisdn = '', format, ...filter } = context.req.query();
      const line = ownLine({ world: context.get('world'), customer: customerOf(context) }, msisdn);
      // The language comes from the request, while the currency below comes from the country of
      // the line, so the two may differ.
      const language = languageOfCall(context.req.header('locale'));
      // Days are compared as text, which works because year, month and day stand in that order
      // with leading zeros. Both end days are included, and a type that usageTypes doesn't know
      // leaves nothing.
      const uses = wantedOf(line, filter);
      if (format === 'XLXS') return sheetOf(uses, language, `+${line.number.msisdn}`);

      const say = (text: Texts) => textIn(language, text);
      const money = moneyOf(line.country);
      // Megabytes are checked against undefined so that a data use of 0 still counts as data. A
      // call of 245 seconds gives "4:05 min", and a text without seconds ends up as an empty cell.
      const amountOf = (use: KeptUse) =>
        use.megabytes === undefined
          ? use.seconds && `${durationOf(use.seconds)} min`
          : formatData(use.megabytes, language);
      // Without a filter the period runs from the oldest use to the newest. Noon has no zone in it
      // and is read by the local clock, so the day stays the one that was asked for; a bare date
      // would be midnight UTC, which is the day before in the west. An end on the 31st shows as
      // the 14th if that is today.
      const [from, until] = [
        filter.startDate ? new Date(`${filter.startDate}T12:00`) : uses.at(-1)?.date,
        // The month of the newest bill isn't over.
        filter.endDate ? new Date(Math.min(+new Date(`${filter.endDate}T12:00`), Date.now())) : uses[0]?.date,
      ];
      return answerPdf(line.country, { language, heading: say(texts.heading) }, (pen) => {
        // With no uses and no days in the filter there is no period to name, and the row is left
        // out.
        pen.facts([
          [say(labels.number), `+${line.number.msisdn}`],
          ...(from && until
            ? [[say(texts.period), `${longDate(language, from)} – ${longDate(language, until)}`] as const]
            : []),
        ]);
        // A cost of zero and a missing cost both show as a dash here. A use without a target shows
        // its kind alone, with no blank after it.
        if (!uses.length) pen.text(say(texts.nothing));
        else
          pen.table({
            columns: [
              { title: say(labels.date), width: 86 },
              { title: say(texts.what) },
              { title: say(texts.howMuch), width: 68, isNumber: true },
              { title: say(labels.cost), width: 50, isNumber: true },
            ],
            rows: uses.map((use) => [
              shortDate(language, use.date),
              [say(kinds[use.type]), use.target && `+${use.target}`].filter(Boolean).join(' '),
              amountOf(use) || '',
              use.cost ? money(use.cost / 100) : '–',
            ]),
          });
      });
    });
  },
};
