/** What a page of our own says when it can't show what it is for. */
export const PAGE_LOST = 'pageLost';

const inAttribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

/** A page that holds nothing but a frame. The frame itself doesn't say when it stays empty. */
export const framingPage = (address: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>body{margin:0}iframe{display:block;width:100%;height:100vh;border:0}</style>
<iframe src="${inAttribute(address)}" referrerpolicy="strict-origin-when-cross-origin"
  allow="autoplay; encrypted-media; fullscreen; picture-in-picture" allowfullscreen></iframe>
<script>if (!navigator.onLine) window.ReactNativeWebView?.postMessage('${PAGE_LOST}')</script>`;
