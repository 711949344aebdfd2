import type { PhoneOS } from './os';

/** In the browser the app takes the part of an iPhone, or of an Android phone with `?os=android`. */
export const phoneOS: PhoneOS = /[?&]os=android\b/.test(window.location.search) ? 'android' : 'ios';
