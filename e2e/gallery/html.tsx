import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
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

showGallery('HTML', [
  ['HTMLTextComponent', () => <HTMLTextComponent text={text} tagsStyles={tagsStyles} />],
  ['AppHtmlRenderer', () => <AppHtmlRenderer source={{ html: text }} />],
]);
