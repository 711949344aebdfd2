export const modelId = null;
export const modelName = 'Pixel 9';
export const osVersion = '16';
export const platformApiLevel = 36;
export const deviceName = 'Pixel 9';
export const brand = 'google';
