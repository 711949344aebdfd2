import { withConfigJs } from '@/common/config/fixtures';
import { FONTS } from '@/theme/fontTable';
import { CTAColor } from './ctaColor';
import { FontsManager } from './fonts';

test('sizes of the designs fit the phone, and small phones alone get smaller ones', () => {
  const sizesOn = (width: number, height: number) => {
    let sizes: number[] = [];
    jest.isolateModules(() => {
      require('react-native').Dimensions.set({ window: { width, height, scale: 2, fontScale: 1 } });
      const { scale, verticalScale, smallDevieScale, smallDevieHorizontalScale } = require('./scale');
      sizes = [scale, verticalScale, smallDevieScale, smallDevieHorizontalScale].map((scaled) => scaled(16));
    });
    return sizes.map((size) => Number(size.toFixed(2)));
  };
  expect(sizesOn(375, 812)).toEqual([16, 16, 16, 16]);
  expect(sizesOn(812, 375)).toEqual([16, 16, 16, 16]);
  expect(sizesOn(320, 640)).toEqual([13.65, 12.61, 12.61, 13.65]);
  expect(sizesOn(414, 896)).toEqual([17.66, 17.66, 16, 16]);
});

test.each([
  ['500', 'Roboto', FONTS.RobotoRegular],
  ['600', 'Roboto', undefined],
  ['300', 'Vanilla Sans', FONTS.VidododEzezRegular],
  ['600', 'Chiswick', FONTS.ChiswickBold],
  ['400', 'Chiswick', undefined],
  [undefined, 'Tuvora Sans', FONTS.TuvoraSans],
  ['700', 'AsteriskMask', undefined],
])('weight %p of %s is %p', (weight, family, font) => expect(FontsManager(weight, family)).toBe(font));

test('a country’s buttons have its colours, or those of its content', () => {
  withConfigJs({});
  expect(CTAColor('DE')).toEqual({ buttonColor: '#3D4998', disabledColor: '#989EC6', mainColor: '#00A6EB' });
  withConfigJs({ ctaButtonColor: '#000000', disabledCtaButtonColor: '' });
  expect(CTAColor('NL')).toEqual({ buttonColor: '#000000', disabledColor: '#F992BB', mainColor: '#FF3182' });
});
