/** The page around the app on a wide window: a phone of common size, which holds the same address. */
const frame = /* html */ `
  document.title = 'Tuvora';
  document.body.innerHTML = '<div id="phone"><iframe title="Tuvora"></iframe></div>';
  const style = document.createElement('style');
  style.textContent =
    'html,body{height:100%;margin:0;background:#e9ecf2}' +
    'body{display:flex;align-items:center;justify-content:center;overflow:hidden}' +
    '#phone{width:390px;height:min(844px,calc(100vh - 48px));border-radius:44px;padding:10px;background:#14171f;' +
    'box-shadow:0 24px 60px rgba(20,23,31,.28)}' +
    'iframe{width:100%;height:100%;border:0;border-radius:34px;background:#fff;display:block}';
  document.head.append(style);
  document.querySelector('iframe').src = location.href;
`;

/** Loads the app alone on a narrow window or inside the frame, and draws the frame on a wide one. */
const loader = (sources: string[]) => /* html */ `<script>
(() => {
  const wide = matchMedia('(min-width: 600px)');
  const outside = window === window.top;
  if (outside) wide.addEventListener('change', () => location.reload());
  if (outside && wide.matches) { ${frame} return; }
  for (const source of ${JSON.stringify(sources)}) {
    const script = document.createElement('script');
    // Together, but run in their order.
    script.async = false;
    script.src = source;
    document.body.append(script);
  }
})();
</script>`;

export function withPhoneFrame(html: string): string {
  const sources: string[] = [];
  const rest = html.replace(/<script src="([^"]+)"[^>]*><\/script>/g, (_, source: string) => {
    sources.push(source);
    return '';
  });
  return rest.replace('</body>', `${loader(sources)}</body>`);
}
