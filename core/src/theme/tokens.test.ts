import { primitiveColorTokens, semanticColorTokens } from './colorTokens';
import {
  buildConfig,
  convertFigmaTokens,
  convertSemanticColorTokens,
  convertTextStyleTokens,
  convertTypographyTokens,
  resolveAndroidFontFamily,
} from './convertTokens';
import { PrimitiveColors, SemanticColorGroups, SemanticColors, TextStyles } from './designTokens';
import { textStyleTokens } from './textStyleTokens';
import { typographyTokens } from './typographyTokens';

const typo = convertTypographyTokens(typographyTokens);

it('gives every named colour the value that the design refers to', () => {
  const { primitives, semantic } = buildConfig().colors;
  expect(Object.keys(primitives)).toEqual(Object.values(PrimitiveColors));
  expect(primitives).toMatchObject({ 'black-700': '#303042', 'success-500': '#1ee98a', white: '#ffffff' });

  expect(Object.values(semantic).flatMap(Object.keys)).toEqual(Object.values(SemanticColors));
  expect(Object.keys(semantic)).toEqual(Object.keys(SemanticColorGroups));
  expect(Object.values(semantic).flatMap(Object.values<string>)).not.toContainEqual(
    expect.not.stringMatching(/^#[\da-f]{6}$/),
  );
  expect(semantic.container['container-bg']).toBe('#ffffff');
  expect(semantic.bubble['bubble-bg-eSim']).toBe('#1ee98a');
});

it('reads colours wrapped in one more group, and leaves a reference to nothing as it is written', () => {
  const primitives = convertFigmaTokens(primitiveColorTokens);
  expect(convertSemanticColorTokens({ semantic: semanticColorTokens }, primitives)).toEqual(
    buildConfig().colors.semantic,
  );
  const odd = { text: { lost: { $value: '{brand.none}' } }, empty: {} };
  expect(convertSemanticColorTokens(odd, primitives)).toEqual({ text: { lost: '{brand.none}' } });
});

it('names the family and its weight on iOS, and the file of the weight on Android', () => {
  const ios = convertTextStyleTokens(textStyleTokens, typo, 'ios');
  const android = convertTextStyleTokens(textStyleTokens, typo, 'android');
  expect(Object.keys(ios)).toEqual(Object.values(TextStyles));
  expect(ios.H1).toEqual({
    fontFamily: 'Tuvora Sans',
    fontSize: 60,
    fontWeight: 700,
    letterSpacing: 0,
    lineHeight: 56,
    textTransform: 'none',
    textDecoration: 'none',
  });
  expect(android.H1.fontFamily).toBe('TuvoraSans-Bold');
  expect(android['Title Screen'].fontFamily).toBe('VidododEzez-Bold');
  expect(android['Small Body'].fontFamily).toBe('VidododEzez-Medium');
  expect(Object.values(android).filter((style) => 'fontWeight' in style)).toEqual([]);
});

it.each([
  ['Vanilla Sans', 150, undefined, 'VidododEzez-Thin'],
  ['Vanilla Sans', 151, undefined, 'VidododEzez-ExtraLight'],
  [' vanilla   SANS ', 450, undefined, 'VidododEzez-Regular'],
  ['Vanilla Sans', 751, undefined, 'VidododEzez-Black'],
  ['Vanilla Sans', undefined, undefined, 'VidododEzez-Regular'],
  ['Vanilla Sans', 700, 'Italic', 'VidododEzez-BoldItalic'],
  ['Tuvora Sans', 300, 'italic', 'TuvoraSans-Bold'],
  ['Other_boldface', 300, undefined, 'Other_boldface'],
  ['Roboto', 700, undefined, 'Roboto'],
])('draws %s at %s %s with %s', (family, weight, style, file) => {
  expect(resolveAndroidFontFamily(family, weight, style)).toBe(file);
});

it('reads weights, spacings and sizes in all the forms that the design tool writes', () => {
  const convert = ($value: object) => convertTextStyleTokens({ sample: { $value } }, typo, 'android').sample;
  expect(convert({ fontFamily: 'Vanilla Sans', fontWeight: ' 300 ' }).fontFamily).toBe('VidododEzez-Light');
  expect(convert({ fontFamily: 'Vanilla Sans', fontWeight: 'bold' }).fontFamily).toBe('VidododEzez-Regular');
  expect(convert({ fontWeight: '{font-weight.bold}', letterSpacing: '1.5px', lineHeight: '2%' })).toEqual({
    fontWeight: 700,
    letterSpacing: 1.5,
    lineHeight: 2,
  });
  expect(convert({ fontFamily: '{font-family.none}', fontSize: '{font-size.7xl}' })).toEqual({
    fontSize: Number.NaN,
  });
  expect(convert({ fontFamily: 'Roboto', fontWeight: 700 })).toEqual({
    fontFamily: 'Roboto',
    fontWeight: 700,
  });
});
