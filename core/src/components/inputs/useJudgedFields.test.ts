/*
 * Drives the form hook without any screen: values are changed through its handlers, and focus is
 * recorded in place of moving a real cursor. The cases follow when an error appears, when it goes,
 * and where the cursor lands.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useJudgedFields } from './useJudgedFields';

/**
 * `note` has no verdict and so will always do. `agrees` gets no ref, as a tick box has no cursor
 * to take. `form` and `type` read the latest render at each call, since older handlers hold older
 * values.
 */
async function openForm() {
  const { result } = await renderHook(() =>
    useJudgedFields(
      { name: 'Emma', agrees: false, email: '', note: '' },
      {
        name: ({ name }) => (name ? '' : 'No name'),
        agrees: ({ agrees }) => (agrees ? '' : 'Not agreed'),
        email: ({ email }) => (email.includes('@') ? '' : 'No address'),
      },
    ),
  );
  const cursor: string[] = [];
  for (const name of ['name', 'email', 'note'] as const) {
    result.current.field(name).ref({ customSetFocus: () => cursor.push(name) });
  }
  const type = (text: string) => act(async () => result.current.field('email').onChangeText(text));
  return { form: () => result.current, cursor, type };
}

it('judges a field once it is left, and all of them on sending, with the cursor in the first bad one', async () => {
  const { form, cursor, type } = await openForm();
  await type('emma');
  // "emma" is already wrong, so the form is incomplete, but no error shows before the field is
  // left.
  expect(form()).toMatchObject({ hasErrors: false, isComplete: false });
  await act(async () => form().field('email').onEndEditing());
  expect([form().errorOf('email'), form().errorOf('agrees')]).toEqual(['No address', '']);

  expect(await act(async () => form().judgeAll())).toBe(false);
  // `agrees` comes before `email` but can't take the cursor, so that goes to `email`.
  expect([form().errorOf('agrees'), cursor]).toEqual(['Not agreed', ['email']]);
  await type('emma@tuvora.example');
  await act(async () => form().setValue('agrees', true));
  expect(await act(async () => form().judgeAll())).toBe(true);
});

it('shows what the back end has against a value until that is changed', async () => {
  const { form, cursor, type } = await openForm();
  await type('emma@tuvora.example');
  await act(async () => form().setError('email', 'Taken'));
  // A field that is left reports its text once more.
  await type('emma@tuvora.example');
  // Reporting the same text is no change, so the refusal stands.
  expect([form().field('email').errorText, cursor]).toEqual(['Taken', ['email']]);
  await type('emma2@tuvora.example');
  expect(form().hasErrors).toBe(false);
  // A refusal that was dropped doesn't return with the old address.
  await type('emma@tuvora.example');
  expect(form().hasErrors).toBe(false);
});
