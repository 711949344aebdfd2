/*
 * Checks the pure functions behind a field's look: which frame and icon a state gives, and how the
 * rules for passwords are judged and listed. Nothing is rendered, so each case is a plain object
 * going in and a value coming out.
 */
import { type FieldState, inputStatus, statusIcon } from './inputStatus';
import { getValidationsData, getValidationsRules } from './passwordRules';

/**
 * A filled field that the customer has left, the base for many of the cases.
 */
const left = { isFocused: false, text: 'Emma' };
/**
 * `areRulesMet` is missing here, which counts as a broken rule.
 */
const judged = { ...left, secureTextEntry: true, isJudgedByRules: true };

// Frame and icon are decided apart, so they may differ: a read-only field with an error has a
// disabled frame and still a fail icon. Passwords have no icon at all.
it.each<[string, FieldState, frame: string, icon: string | undefined]>([
  ['prefilled and never entered', { text: 'Emma' }, 'default', undefined],
  ['entered', { text: '', isFocused: true }, 'active', 'active'],
  ['left filled', left, 'success', 'success'],
  ['left blank', { isFocused: false, text: ' ' }, 'default', undefined],
  ['left filled, without praise', { ...left, dontShowSucceessStyle: true }, 'default', undefined],
  ['wrong', { ...left, errorText: 'No' }, 'fail', 'fail'],
  ['wrong without words', { ...left, errorText: ' ' }, 'success', 'success'],
  ['wrong by its frame alone', { ...left, onlyErrorBorderLine: true }, 'fail', 'success'],
  ['wrong and read-only', { errorText: 'No', editable: false }, 'disabled', 'fail'],
  ['frameless', { errorText: 'No', hideInputBorderColors: true }, 'clear', 'fail'],
  ['always plain', { errorText: 'No', alwaysUsedDefaultInputBorderColors: true }, 'default', 'fail'],
  ['a password that keeps the rules', { ...judged, areRulesMet: true }, 'success', undefined],
  ['a password that breaks a rule', judged, 'fail', undefined],
  ['a password being typed', { ...judged, isFocused: true }, 'active', undefined],
  ['a repeated password', { ...left, secureTextEntry: true }, 'success', undefined],
])('a field that is %s shows it', (_, field, frame, icon) => {
  expect([inputStatus(field), statusIcon(field)]).toEqual([frame, icon]);
});

describe('the rules for passwords', () => {
  // The last two can't fail on typed text: a missing pattern matches anything, and "(" is no valid
  // expression, so it counts as kept.
  const rules = [
    { key: 'length', validation: '^.{8,}$', description: 'Eight characters' },
    { key: 'digit', validation: '[0-9]' },
    { key: 'capital', validation: '[A-Z]' },
    { key: 'none' },
    { key: 'unreadable', validation: '(' },
  ];
  // The keys of the broken rules, in the order of the list.
  const unmet = (text?: string) =>
    getValidationsRules(text, { rules }).flatMap(({ key, status }) => (status ? [] : [key]));

  it('are searched for in the text, and one that can’t be read stops nobody', () => {
    // Four characters, a digit and no capital.
    expect(unmet('abc1')).toEqual(['length', 'capital']);
    expect(unmet('abcdefghI')).toEqual(['digit']);
    // An empty text is still judged, so the last two rules hold. With undefined nothing was typed,
    // and all five are broken.
    expect(unmet('')).toEqual(['length', 'digit', 'capital']);
    expect(unmet(undefined)).toHaveLength(5);
    expect(getValidationsRules('a', undefined)).toEqual([]);
  });

  it('are all listed while typing, and only the broken ones once something is wrong', () => {
    const all = getValidationsRules('abc1', { rules });
    expect(getValidationsData(all, true, false)).toEqual(all);
    // An error narrows the list even while the field has focus.
    expect(getValidationsData(all, true, true).map(({ key }) => key)).toEqual(['length', 'capital']);
    // After leaving, the first entry is the broken length rule, with its own fields kept and the
    // status added.
    expect(getValidationsData(all, false, false)[0]).toEqual({ ...rules[0], status: false });
  });
});
