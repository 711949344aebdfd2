/*
 * Renders the inputs with a store that holds made-up content, then types, focuses and leaves them
 * as a customer would. Most cases go through `Field`, which keeps the value as a form does and
 * records each reported text in `reported`. `showField` has to come first, since it empties that
 * record and fills the store. Fields are found by the label "Name".
 */
import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { aemOffersActions } from '@/content/aemOffers';
import { InputField } from './InputField';
import { MultiLineTextInput } from './MultiLineTextInput';

const config = {
  trimInputFieldSpaces: true,
  tooManyRequestsErrorMessage: 'Try again in a minute',
  passwordValidations: {
    rules: [
      { key: 'length', validation: '^.{8,}$', description: 'Eight characters' },
      { key: 'digit', validation: '\\d', description: 'A number' },
    ],
    messages: { allValidationsFulfilled: 'A good password' },
  },
};

type FieldProps = Partial<ComponentProps<typeof InputField>>;
/**
 * Shared by all cases and emptied by `showField`, so that none sees the texts of the one before.
 */
let reported: string[];

/**
 * Passes each change back as the new value. `title` and `editable` stand before the spread props,
 * so a case can override them; value and handler stand after.
 */
function Field({ value: start = '', ...props }: FieldProps) {
  const [value, setValue] = useState(start);
  const change = (text: string) => {
    reported.push(text);
    setValue(text);
  };
  return <InputField title="Name" editable {...props} value={value} onChangeText={change} />;
}

/**
 * `changes` replaces whole entries of the content at the top level; nested ones are not merged.
 */
async function showField(field: React.ReactElement, changes: object = {}) {
  reported = [];
  const store = createAppStore();
  store.dispatch(aemOffersActions.fetchConfigContentSuccess({ data: { ...config, ...changes } }));
  await show(field, store);
}

const input = () => screen.getByLabelText('Name');
const type = (text: string) => fireEvent.changeText(input(), text);

// With tidying on, typing loses the blanks at the start alone, and leaving the field mends the
// rest. With it off, leaving still reports the text, unchanged.
it.each([
  [true, ['Anna  Maria ', 'Anna Maria']],
  [false, ['  Anna  Maria ', '  Anna  Maria ']],
])('tidies blanks where the content asks for it: %p', async (trimInputFieldSpaces, texts) => {
  await showField(<Field />, { trimInputFieldSpaces });
  await type('  Anna  Maria ');
  await fireEvent(input(), 'blur');
  expect(reported).toEqual(texts);
});

// A password has to stay exactly as typed, so its curly apostrophe survives.
it.each([
  [{}, "St John's Road"],
  [{ secureTextEntry: true }, 'St John’s Road'],
])('with %j an iPhone’s apostrophe becomes a plain one, save in a password', async (props, text) => {
  await showField(<Field {...props} />);
  await type('St John’s Road');
  expect(reported).toEqual([text]);
});

// Counts down from `maxLength`: 10 less the 4 of "Emma" is 6, and less the 2 of "Em" is 8.
it('counts what is left of the text shown, prefilled or typed', async () => {
  await showField(<Field value="Emma" maxLength={10} showTextLengthCounter />);
  screen.getByText('6/10');
  await type('Em');
  screen.getByText('8/10');
});

// The accessible value has one star for each of the seven characters, so the password itself isn't
// read out.
it('hides a password by the phone’s own means until the customer asks to see it', async () => {
  await showField(<Field value="Secret1" secureTextEntry showPwdIcon />);
  expect(input().props).toMatchObject({
    secureTextEntry: true,
    autoComplete: 'current-password',
    accessibilityValue: { text: '*******' },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(input().props.secureTextEntry).toBe(false);
  screen.getByRole('button', { name: 'Hide password' });
});

// An iPhone knows other words than `autoComplete`. React Native translates it, unless it is given one of ours.
it.each([
  [{ autoComplete: 'email' }, undefined],
  [{ isOneTimeCode: true }, 'oneTimeCode'],
  [{ secureTextEntry: true, autoComplete: 'current-password' }, 'password'],
  [{}, 'none'],
] satisfies [FieldProps, unknown][])('%j tells an iPhone’s keyboard %s', async (props, hint) => {
  await showField(<Field {...props} />);
  expect(input().props.textContentType).toBe(hint);
});

it('leads through the rules of a new password', async () => {
  const verdicts: boolean[] = [];
  await showField(
    <Field
      secureTextEntry
      showPasswordValidation
      onPasswordValidationChange={(isGood) => verdicts.push(isGood)}
    />,
  );
  // The rules stay hidden until the field has had focus.
  expect(screen.queryByText(/characters/)).toBeNull();
  await fireEvent(input(), 'focus');
  // Both rules are listed during typing: "abc1" has its digit but four characters too few.
  await type('abc1');
  screen.getByLabelText('Eight characters: Still missing');
  screen.getByLabelText('A number: Done');
  // Leaving narrows the list to the unmet rule.
  await fireEvent(input(), 'blur');
  screen.getByText(/Eight characters/);
  expect(screen.queryByText(/A number/)).toBeNull();

  await fireEvent(input(), 'focus');
  await type('abcdefg1');
  screen.getByText('A good password');
  // The praise stays after leaving, so the form doesn't jump.
  await fireEvent(input(), 'blur');
  screen.getByText('A good password');
  // One false from the first render and one true from "abcdefg1". "abc1" left the verdict as it
  // was, so it adds nothing.
  expect(verdicts).toEqual([false, true]);
});

// This error text is swapped for the message from the content; the field is still marked as
// invalid.
it('says what is wrong, and for too many requests what the content says', async () => {
  await showField(<Field errorText="Too Many Request" />);
  screen.getByText('Try again in a minute');
  expect(input().props['aria-invalid']).toBe(true);
});

it('takes some sentences, and tidies them when the box is left', async () => {
  reported = [];
  // The handler doesn't pass the text back, so `value` stays empty. The tidied text must therefore
  // come from the box's own copy. `editable` changes the frame alone, which is why typing still
  // arrives.
  const box = (
    <MultiLineTextInput title="Name" value="" onChangeText={(text) => reported.push(text)} editable={false} />
  );
  await showField(box);
  await type('  The shop\n  closed ');
  await fireEvent(input(), 'endEditing');
  // Typing drops the blanks at the start; leaving turns the line break and its blanks into one
  // space and drops the last blank.
  expect(reported).toEqual(['The shop\n  closed ', 'The shop closed']);
});
