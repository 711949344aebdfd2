import { at, box, circle, paint, phone, signal, sim, sparkle } from './shapes';

const { blue, ink, lime, pink, sky, sun, white } = paint;

const bars = [0, 1, 2, 3].map((bar) => box(-26 + bar * 14, 24 - bar * 12, 9, 14 + bar * 12, ink, 3)).join('');

/** A phone and its SIM without a ground, upright: they stand on the card of the shop's first offer. */
export const drawHero = (): string =>
  '<svg xmlns="http://www.w3.org/2000/svg" width="147" height="232" viewBox="0 0 147 232">' +
  circle(78, 140, 54, sky) +
  at(76, 54, signal(blue, 2), { turn: -7, size: 0.8 }) +
  at(84, 132, phone(lime, at(0, -12, bars) + box(-26, -54, 52, 9, white, 5)), { turn: -7, size: 0.92 }) +
  at(52, 190, sim(blue), { turn: -16, size: 0.5 }) +
  at(38, 62, sparkle(pink), { size: 0.7 }) +
  at(32, 110, sparkle(sun), { size: 0.7 }) +
  '</svg>';
