const receiver =
  '<path d="M6.5 4h3l1.5 4-2 1.5a11 11 0 0 0 5.5 5.5l1.5-2 4 1.5v3a2 2 0 0 1-2 2A15.5 15.5 0 0 1 4.5 6a2 2 0 0 1 2-2z"/>';

/**
 * Line icons on a square of 24, as the inside of their SVG. They are drawn with a stroke of the text's colour, so the
 * app can tint them.
 */
export const icons = {
  account: '<circle cx="12" cy="8" r="4"/><path d="M4.5 20a7.5 7.5 0 0 1 15 0"/>',
  addon: '<path d="M4 8.5 12 4l8 4.5v7L12 20l-8-4.5z"/><path d="M12 9.5v5M9.5 12h5"/>',
  alert: '<path d="M12 4 3 19.5h18z"/><path d="M12 10v4.5M12 17v.1"/>',
  bell: '<path d="M6 16.5V11a6 6 0 0 1 12 0v5.5l1.5 1.5h-15z"/><path d="M10 20.5h4"/>',
  bill: '<path d="M6 3.5h12v17l-3-2-3 2-3-2-3 2z"/><path d="M9 8.5h6M9 12h6"/>',
  calendar: '<rect x="4" y="5.5" width="16" height="14.5" rx="3"/><path d="M4 10h16M8.5 3.5v4M15.5 3.5v4"/>',
  callIn: `${receiver}<path d="m20.5 3.5-5.5 5.5M15 5v4h4"/>`,
  callOut: `${receiver}<path d="m15 9 5.5-5.5M16.5 3.5h4v4"/>`,
  calls: receiver,
  card: '<rect x="3" y="5.5" width="18" height="13" rx="3"/><path d="M3 10h18M7 15h3"/>',
  cart: '<path d="M3.5 4.5h2l2.5 11h9.5l2-8H6.5"/><circle cx="9" cy="19" r="1.2"/><circle cx="16.5" cy="19" r="1.2"/>',
  chat: '<path d="M4 6.5a2.5 2.5 0 0 1 2.5-2.5h11A2.5 2.5 0 0 1 20 6.5v7a2.5 2.5 0 0 1-2.5 2.5H11l-4.5 4v-4A2.5 2.5 0 0 1 4 13.5z"/><path d="M8.5 8.5h7M8.5 11.5h4"/>',
  check: '<circle cx="12" cy="12" r="8.5"/><path d="m8 12.3 2.8 2.7L16 9.5"/>',
  chevronDown: '<path d="m5.5 9 6.5 6.5L18.5 9"/>',
  chevronUp: '<path d="M5.5 15 12 8.5l6.5 6.5"/>',
  community:
    '<circle cx="8.5" cy="9" r="3"/><circle cx="16.5" cy="10" r="2.3"/><path d="M3 18.5a5.5 5.5 0 0 1 11 0M15.5 14.8a4 4 0 0 1 5.5 3.7"/>',
  contract: '<path d="M6 3.5h8l4 4v13H6z"/><path d="M14 3.5v4h4M9 12h6M9 15.5h3.5"/>',
  cross: '<circle cx="12" cy="12" r="8.5"/><path d="m9 9 6 6M15 9l-6 6"/>',
  data: '<path d="M8 19V6M8 6 4.5 9.5M8 6l3.5 3.5M16 5v13M16 18l-3.5-3.5M16 18l3.5-3.5"/>',
  delivery:
    '<path d="M3 6h11v10.5H3zM14 9.5h4l3 3.5v3.5h-7z"/><circle cx="7" cy="17.5" r="1.7"/><circle cx="17" cy="17.5" r="1.7"/>',
  document: '<path d="M6 3.5h12v17H6z"/><path d="M9 8h6M9 11.5h6M9 15h3.5"/>',
  esim: '<rect x="4" y="4" width="16" height="16" rx="4"/><path d="M9 9h6v6H9zM12 4v5M12 15v5M4 12h5M15 12h5"/>',
  face: '<path d="M4 8.5V6a2 2 0 0 1 2-2h2.5M15.5 4H18a2 2 0 0 1 2 2v2.5M20 15.5V18a2 2 0 0 1-2 2h-2.5M8.5 20H6a2 2 0 0 1-2-2v-2.5"/><path d="M9 9.5v1M15 9.5v1M12 9v3.5h-1M9 15a4.2 4.2 0 0 0 6 0"/>',
  feedback: '<path d="m12 4 2.4 5 5.4.7-4 3.8 1 5.5-4.8-2.7L7.2 19l1-5.5-4-3.8 5.4-.7z"/>',
  fingerprint:
    '<path d="M6 17.5c1-1.8 1.2-3.5 1.2-5.5a4.8 4.8 0 0 1 9.6 0c0 2.2-.1 4-.8 6M12 12c0 3-.3 5.5-1.8 8M9 5.2a8 8 0 0 1 11 7.3M4.2 13A8 8 0 0 1 6 6.8"/>',
  gift: '<path d="M4 9.5h16V13H4zM5.5 13v7h13v-7M12 9.5V20"/><path d="M12 9.5C9 9.5 7.5 8 8 6.3 8.6 4.5 11.5 5 12 9.5c.5-4.5 3.4-5 4-3.2.5 1.7-1 3.2-4 3.2z"/>',
  globe:
    '<circle cx="12" cy="12" r="8.5"/><path d="M3.5 12h17M12 3.5c3 2.5 4 5.5 4 8.5s-1 6-4 8.5c-3-2.5-4-5.5-4-8.5s1-6 4-8.5z"/>',
  help: '<circle cx="12" cy="12" r="8.5"/><path d="M9.5 9.7a2.5 2.5 0 1 1 3.7 2.2c-.8.5-1.2 1-1.2 1.9M12 16.5v.1"/>',
  home: '<path d="M4 11.5 12 4l8 7.5V20h-5.5v-5h-5v5H4z"/>',
  info: '<circle cx="12" cy="12" r="8.5"/><path d="M12 11v5M12 8v.1"/>',
  international:
    '<path d="M14 4.5h5.5V10M19.5 4.5 13 11"/><path d="M6.5 6h2l1.3 3.3-1.7 1.3a9 9 0 0 0 4.8 4.8l1.3-1.7L17.5 15v2a2 2 0 0 1-2 2A11.5 11.5 0 0 1 4.5 8a2 2 0 0 1 2-2z"/>',
  language:
    '<path d="M3.5 6.5H13M8.2 4v2.5M11 6.5c-1 4-3.5 6.5-7 8M5.5 9.5c1.2 2.5 3.3 4.3 6 5M12 20l4-9.5L20 20M13.4 17h5.2"/>',
  lock: '<rect x="5" y="10.5" width="14" height="9.5" rx="2.5"/><path d="M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14v2.5"/>',
  logout: '<path d="M14 4H7a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h7M10.5 12H20M16.5 8.5 20 12l-3.5 3.5"/>',
  mail: '<rect x="3.5" y="5.5" width="17" height="13" rx="2.5"/><path d="m4.5 7 7.5 6 7.5-6"/>',
  more: '<path d="M4.5 7h15M4.5 12h15M4.5 17h15"/>',
  newsletter:
    '<path d="M4 5h13v14H6a2 2 0 0 1-2-2zM17 9h3v8a2 2 0 0 1-2 2h-1"/><path d="M7 8.5h7M7 12h7M7 15.5h4"/>',
  offline:
    '<path d="M3.5 9.5a13 13 0 0 1 4-2.5M11 6.1a13 13 0 0 1 9.5 3.4M6.5 13a8.5 8.5 0 0 1 4-2.2M14.5 11.3a8.5 8.5 0 0 1 3 1.7M9.5 16.2a4 4 0 0 1 5 0M12 19v.1M4.5 4.5l15 15"/>',
  phone: '<rect x="6.5" y="3" width="11" height="18" rx="3"/><path d="M10.5 17.8h3"/>',
  plan: '<path d="M5 19V14M10 19v-8M15 19V8M20 19V4.5"/>',
  refresh: '<path d="M19.5 9A8 8 0 0 0 5 8M4.5 4.5V8.5h4M4.5 15A8 8 0 0 0 19 16M19.5 19.5v-4h-4"/>',
  roaming:
    '<path transform="rotate(45 12 12)" d="M20.5 15.2v-1.7L13.5 9V4.9a1.5 1.5 0 0 0-3 0V9l-7 4.5v1.7l7-2.1v4l-2 1.5v1.4l3.5-1 3.5 1v-1.4l-2-1.5v-4z"/>',
  search: '<circle cx="10.5" cy="10.5" r="6"/><path d="m15 15 5 5"/>',
  shop: '<path d="M5 8.5h14l-1 11.5H6z"/><path d="M9 11V7a3 3 0 0 1 6 0v4"/>',
  sim: '<path d="M7 3.5h7l4 4V18a2.5 2.5 0 0 1-2.5 2.5h-8.5A2.5 2.5 0 0 1 4.5 18V6A2.5 2.5 0 0 1 7 3.5z"/><path d="M8 11h6.5v6H8zM11.2 11v6M8 14h6.5"/>',
  speed: '<path d="M4.5 17.5a8.5 8.5 0 1 1 15 0"/><path d="m12 14 4-5M12 14v.1"/>',
  swap: '<path d="M4 9h14M15 5.5 18.5 9 15 12.5M20 15H6M9 11.5 5.5 15 9 18.5"/>',
  topup:
    '<rect x="3.5" y="7" width="17" height="12.5" rx="3"/><path d="M3.5 10 15 4l2 3M16 13.3v.1M8 13.3h4M10 11.3v4"/>',
  update: '<path d="M12 4v10.5M8 11l4 4 4-4M5 19.5h14"/>',
  usage: '<path d="M12 3.5a8.5 8.5 0 1 0 8.5 8.5H12z"/><path d="M15.5 3.9a8.5 8.5 0 0 1 4.6 4.6h-4.6z"/>',
  wallet:
    '<path d="M4 7.5A2.5 2.5 0 0 1 6.5 5H17v3M4 7.5V17a2.5 2.5 0 0 0 2.5 2.5H20V8H4.5"/><path d="M16 13.8v.1"/>',
} as const satisfies Record<string, string>;

export type IconName = keyof typeof icons;

/** `margin` is air around its square of 24. */
export const drawIcon = (name: IconName, colour = '#24243d', margin = 0): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="${-margin} ${-margin} ${24 + 2 * margin} ${24 + 2 * margin}" color="${colour}" fill="none" stroke="currentColor" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">${icons[name]}</svg>`;
