/* For a web view that is as high as its page. */

/** Makes a page tell its height once it has been read, and whenever that may have changed. */
export const heightScript = `(function () {
  function tell() { window.ReactNativeWebView.postMessage(String(document.body.scrollHeight)); }
  function watch() {
    tell();
    if (window.ResizeObserver) new ResizeObserver(tell).observe(document.body);
  }
  window.addEventListener('load', function () { tell(); setTimeout(tell, 500); });
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', watch);
  else watch();
})(); true;`;

/** The height in a message of a page, which may say anything. */
export function readHeight(message: string): number | undefined {
  const height = Number(message);
  return Number.isFinite(height) && height > 0 ? height : undefined;
}
