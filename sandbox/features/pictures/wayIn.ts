import { icons } from './icons';
import { at, circle, paint, phone, sparkle, tick } from './shapes';

/** An icon of 24 by 24 around its middle. */
const sign = (name: 'face' | 'fingerprint') =>
  `<g transform="scale(2.3) translate(-12 -12)" color="${paint.blue}" fill="none" stroke="currentColor" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${icons[name]}</g>`;

/** A phone that knows its owner, for the offer to sign in without a password. */
export const drawWayIn = (name: 'face' | 'fingerprint'): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">${[
    circle(120, 120, 118, paint.mist),
    circle(120, 120, 84, paint.sky),
    at(120, 120, phone(paint.white, sign(name)), { size: 1.15 }),
    at(170, 186, tick(paint.lime), { size: 0.95 }),
    at(44, 92, sparkle(paint.pink)),
    at(196, 66, sparkle(paint.sun), { size: 1.2 }),
    at(56, 166, sparkle(paint.blue), { size: 0.8 }),
  ].join('')}</svg>`;
