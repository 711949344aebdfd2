/**
 * Draws a notification over the page as a button whose tap removes it and then runs the caller's
 * handler. The module remembers the latest banner, and showing another removes that one first. A
 * banner that nobody taps goes away by its own timer.
 */
interface Banner {
  title: string;
  message: string;
  pictureUrl?: string;
  onTap(): void;
}

const look =
  'position:fixed;top:8px;left:8px;right:8px;z-index:2147483000;display:flex;gap:12px;align-items:center;' +
  'padding:14px 16px;border:0;border-radius:20px;background:rgba(248,249,252,.96);color:#14171f;text-align:left;' +
  'font:400 14px/19px system-ui,sans-serif;box-shadow:0 8px 32px rgba(20,23,31,.24);cursor:pointer';

const SHOWN_FOR = 6000;
let current: HTMLElement | undefined;

/** Draws a notification as a phone does at the top of its screen; a newer one takes its place. */
export function showBanner({ title, message, pictureUrl, onTap }: Banner) {
  current?.remove();
  const banner = document.createElement('button');
  banner.style.cssText = look;
  banner.setAttribute('aria-live', 'assertive');
  const text = document.createElement('span');
  const heading = document.createElement('strong');
  heading.textContent = title;
  heading.style.display = 'block';
  // Strings given to append become text nodes, so markup in a message is shown as written.
  text.append(heading, message);
  text.style.flex = '1';
  banner.append(text);
  if (pictureUrl && /^https?:/.test(pictureUrl)) {
    const picture = document.createElement('img');
    picture.src = pictureUrl;
    picture.alt = '';
    picture.style.cssText = 'width:40px;height:40px;border-radius:8px;object-fit:cover';
    banner.append(picture);
  }
  banner.onclick = () => {
    banner.remove();
    onTap();
  };
  document.body.append(banner);
  current = banner;
  // The timer holds its own banner, not the current one, so an older timer cannot cut a newer
  // banner short.
  setTimeout(() => banner.remove(), SHOWN_FOR);
}
