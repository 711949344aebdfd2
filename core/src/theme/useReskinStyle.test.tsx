import { configureStore } from '@reduxjs/toolkit';
import { inApp, show } from '@test/show';
import { act, renderHook } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Config } from '@/common/config/config';
import type { Dynamic } from '@/common/types/dynamic';
import { SemanticColors, TextStyles } from './designTokens';
import { EMPTY_STYLE } from './reskinTypes';
import { useTheme } from './ThemeProvider';
import { useReskinStyle } from './useReskinStyle';

const off = { reskinConfigs: { isEnabled: false }, isReskinEnabled: true };
const on = { reskinConfigs: { isEnabled: true, defaultButtonVariant: 'secondary', variant: 'default' } };

/** A store in which only the content's settings change. */
const storeWith = (applicationConfigs?: object): Dynamic =>
  configureStore({
    reducer: (
      state: Dynamic = { aemOffers: { configJs: { data: { applicationConfigs } } } },
      action: Dynamic,
    ) =>
      action.type === 'config'
        ? { aemOffers: { configJs: { data: { applicationConfigs: action.payload } } } }
        : { ...state },
  });

async function resolverIn(applicationConfigs?: object, isReskinDisabled?: boolean) {
  const store = storeWith(applicationConfigs);
  return (await renderHook(() => useReskinStyle(isReskinDisabled), { wrapper: inApp(store) })).result.current;
}

const country = Config.countryCode;
afterEach(() => {
  Config.countryCode = country;
});

it('answers with the tokens of the refreshed look', async () => {
  const reskin = await resolverIn(on);
  expect(reskin('bg', { color: SemanticColors.bgBrand })).toEqual({ backgroundColor: '#242ee0' });
  expect(reskin('color', { color: SemanticColors.iconHighlight, old: 'red' })).toBe('#242ee0');
  expect(reskin('border', { color: SemanticColors.borderWeak, borderRadius: 12 })).toEqual({
    borderColor: '#e7dfd9',
    borderRadius: 12,
  });
  expect(reskin('border', { borderWidth: 0 })).toEqual({ borderWidth: 0 });
  expect(reskin('font', { text: TextStyles.h3, color: SemanticColors.textHighlight })).toEqual({
    fontFamily: 'TuvoraSans-Bold',
    letterSpacing: 0,
    textTransform: 'none',
    color: '#242ee0',
  });
  expect(reskin('font', { color: SemanticColors.textBody })).toBe(EMPTY_STYLE);
  expect(reskin('disabled')).toEqual({ opacity: 0.6 });
  expect(reskin('general', { margin: 3 })).toEqual({ margin: 3 });
  expect(reskin('tagStyles', { old: { p: 1 }, reskin: { p: 2 } })).toEqual({ p: 2 });
  expect(reskin('reskinSecondaryVariant')).toBe(true);
  expect(reskin('reskinDefaultVariant')).toBe(true);
});

it.each([
  ['the content turns it off', off, undefined],
  ['the content is not here yet', undefined, undefined],
  ['a widget turns it off for itself', on, true],
])('leaves the classic look alone when %s', async (_, configs, isReskinDisabled) => {
  const reskin = await resolverIn(configs, isReskinDisabled);
  expect(reskin('color', { color: SemanticColors.iconHighlight, old: 'red' })).toBe('red');
  expect(reskin('tagStyles', { old: { p: 1 }, reskin: { p: 2 } })).toEqual({ p: 1 });
  expect(reskin('tagStyles', { reskin: { p: 2 } })).toBe(EMPTY_STYLE);
  expect([reskin('bg', { color: SemanticColors.bgBrand }), reskin('disabled')]).toEqual([
    EMPTY_STYLE,
    EMPTY_STYLE,
  ]);
  expect([reskin('isEnabled'), reskin('reskinSecondaryVariant'), reskin('reskinDefaultVariant')]).toEqual([
    false,
    false,
    false,
  ]);
});

it.each([
  ['GB', on, [true, true]],
  ['DE', { isReskinEnabled: true }, [true, false]],
  ['GB', off, [false, false]],
])('tells the British look apart in %s', async (code, configs, flags) => {
  Config.countryCode = code;
  const reskin = await resolverIn(configs);
  expect([reskin('isEnabled'), reskin('isGBReskinEnabled')]).toEqual(flags);
});

const drawn = { reader: 0, other: 0 };
const themes = new Set();

function Reader() {
  drawn.reader += 1;
  return <Text style={useReskinStyle()('bg', { color: SemanticColors.bgBrand })}>reader</Text>;
}

function Other() {
  drawn.other += 1;
  themes.add(useTheme());
  return null;
}

it('draws again what reads the switch when it turns, and nothing else', async () => {
  const store = storeWith(off);
  const tree = () => (
    <>
      <Reader />
      <Other />
    </>
  );
  const { getByText, rerender } = await show(tree(), store);
  await act(async () => store.dispatch({ type: 'something else' }));
  await act(async () => store.dispatch({ type: 'config', payload: { ...off } }));
  expect(drawn).toEqual({ reader: 1, other: 1 });

  await act(async () => store.dispatch({ type: 'config', payload: on }));
  expect(drawn).toEqual({ reader: 2, other: 1 });
  expect(getByText('reader')).toHaveStyle({ backgroundColor: '#242ee0' });

  await rerender(tree());
  expect(themes.size).toBe(1);
});

it('fails without a theme', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(renderHook(useTheme)).rejects.toThrow('useTheme must be used within a ThemeProvider');
});
