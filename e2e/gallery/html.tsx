import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ListItemComponent } from '@/components/html/ListItemComponent';
import { RichHTMLTextComponent } from '@/components/html/RichHTMLTextComponent';
import { TextBlocks } from '@/components/html/TextBlocks';
import { showGallery } from './gallery';

const text = `
  <h1>Your plan, your way</h1>
  <h2>What is in it</h2>
  <h3>In short</h3><h4>In even shorter</h4>
  <p>Unlimited calls in the <b>United Kingdom</b>, <i>every day</i>. Read the <a href="/en/terms.pdf">terms</a>, our
  <a href="https://tuvora.example/help">help pages</a> or <a href="tel:+442012345678"><b>call us</b></a>. Costs
  <s>£12.00</s> <span style="color:#C6186D;font-weight:bold">£10.00</span> a month.</p>
  <ul><li>12 GB of data</li><li>5G at no extra cost</li></ul>
  <ol><li>Order</li><li>Put the SIM in</li></ol>
  <table><tr><th>Country</th><th>A minute</th></tr><tr><td>France</td><td>4p</td></tr><tr><td>Denmark</td><td>3p</td></tr></table>
  <img src="/content/dam/tuvora/example.png" alt="A phone" width="120" height="60">
  <script>alert(1)</script><iframe src="https://x.example"></iframe><p onclick="alert(1)">The end. <a href="javascript:alert(1)">Not a link</a></p>`;

const tagsStyles = { p: { color: '#3D4998' }, td: { padding: 4 } };

const list = [
  'Unbegrenzt telefonieren und SMS in alle deutschen Netze',
  'EU-Roaming inklusive, auch in der Schweiz',
  '5G ohne Aufpreis',
  '',
];
const richList = [
  '<p>Free calls to <a href="/en/countryList" target="_popup">42 countries</a></p>',
  '<p>5G at <b>no</b> extra cost</p>',
];

const plain = {
  backgroundColorHexCode: '#3D4998',
  text: '<h2>Bellen</h2>',
};
const badges = ['Bel', 'Sms', 'Data'].map(
  (word) =>
    `<p><span><span class="capsuleBadge" style="background-color: #00A6EB;">${word}</span></span> tot 100 naar heel Europa</p>`,
);
const picture = '<img src="/content/dam/tuvora/icons/sim.svg" alt="">';

/** The Dutch layouts, whatever the country of the page. */
function Dutch() {
  Config.countryCode = 'NL';
  return (
    <View>
      <RichHTMLTextComponent
        text="<h4>&nbsp;</h4><p style='color:#fff;text-align:center'>Kies je databundel en betaal <span class='strikeThrough'>€ 12</span> € 10</p>"
        data={plain}
        navigateUrl="databundel"
      />
      <RichHTMLTextComponent data={{ text: `<h2>Wat krijg je?</h2>${picture}${badges.join('')}` }} />
      <RichHTMLTextComponent data={{ text: `<h2>Wat krijg je?</h2>${picture}${badges[0]}` }} />
      <View style={{ backgroundColor: '#3D4998' }}>
        <RichHTMLTextComponent
          currentFlow="model"
          text="<p style='font-weight:bold;color:#000;font-size:40px'>Wit en vet</p>"
        />
      </View>
    </View>
  );
}

showGallery('HTML', [
  [
    'A wide picture in a card',
    () => (
      <View style={{ padding: 20, borderWidth: 1, borderRadius: 12 }}>
        <HTMLTextComponent
          text='<p>Before</p><img src="/content/dam/tuvora/pictures/sim.png" alt="A SIM card"><img src="/content/dam/tuvora/icons/sim.svg" alt="SIM" width="30" height="30"><p>After</p>'
          isFlush
        />
      </View>
    ),
  ],
  ['HTMLTextComponent', () => <HTMLTextComponent text={text} tagsStyles={tagsStyles} />],
  ['AppHtmlRenderer', () => <AppHtmlRenderer source={{ html: text }} />],
  [
    'TextBlocks',
    () => (
      <TextBlocks
        header="Neu"
        title="Tuvora Unlimited"
        description="Surfen, so viel Sie wollen, für weniger als einen Kaffee die Woche."
        list={list}
        color="#1A1F45"
        buttonText="jetzt bestellen"
        onPress={() => undefined}
      />
    ),
  ],
  [
    'TextBlocks on dark',
    () => (
      <View style={{ backgroundColor: '#3D4998' }}>
        <TextBlocks title="What you get" list={list} screenName="Homepage" />
        <TextBlocks description="Only a description, without a list" />
      </View>
    ),
  ],
  [
    'ListItemComponent',
    () => (
      <View>
        {richList.map((title) => (
          <ListItemComponent key={title} title={title} isListPlanItemRichText />
        ))}
        <ListItemComponent
          title="<b>Bold</b> title"
          description="With a description"
          boldTitle
          color="#000"
        />
      </View>
    ),
  ],
  ['RichHTMLTextComponent in the Netherlands', Dutch],
]);
