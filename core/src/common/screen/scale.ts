import { Dimensions, useWindowDimensions } from 'react-native';

/** The screen as the app found it. */
export const dimension = Dimensions.get('window');

const shortSide = Math.min(dimension.width, dimension.height);
const longSide = Math.max(dimension.width, dimension.height);

/** The phone that the designs are drawn for, and the short side of the large one. */
const design = { shortSide: 375, longSide: 812, largeShortSide: 428 };

/* Sizes of the designs, as this phone's. Turning the phone changes none. */
export const scale = (size: number) => (shortSide / design.shortSide) * size;
export const scaleLarge = (size: number) => (shortSide / design.largeShortSide) * size;
export const verticalScale = (size: number) => (longSide / design.longSide) * size;

/* Smaller on phones that are smaller than the designs, and never larger. */
export const smallDevieScale = (size: number) => (longSide < design.longSide ? verticalScale(size) : size);
export const smallDevieHorizontalScale = (size: number) =>
  shortSide < design.shortSide ? scale(size) : size;

export const getScreenWidth = () => Dimensions.get('window').width;
export const getScreenHeight = () => Dimensions.get('window').height;
export const useScreenWidth = () => useWindowDimensions().width;

/** Room that a page leaves for its footer. */
const footerHeight = 250;

/** Whether a page is so long that its footer scrolls along. Undefined until the page is measured. */
export const shouldAddFooterInScroll = (contentHeight?: number) =>
  contentHeight ? contentHeight + footerHeight >= getScreenHeight() : undefined;
