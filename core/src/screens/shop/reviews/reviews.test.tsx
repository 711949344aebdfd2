import { untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { navigation, show } from '@test/show';
import { createAppStore } from '@test/store';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { toast } from '@/platform/screen/toast';
import { getTrustedReviewsRequest } from '@/state/apiMinor';
import { getReviewText, starFills } from './scores';
import { quote, Testimonial } from './Testimonial';
import { TrustPilotCustomerReviews } from './TrustPilotCustomerReviews';
import { trustPilotRatings as RatingHeader } from './TrustPilotRatings';

const ratingCategory = { excellent: 'Excellent', great: 'Great', average: 'Fair', bad: 'Bad', poor: 'Poor' };

beforeEach(() => inCountry('GB'));

test.each([
  [5.3, 'Excellent', '●●●●●'],
  [4.75, 'Excellent', '●●●●●'],
  [4.25, 'Excellent', '●●●●◐'],
  [4.24, 'Excellent', '●●●●○'],
  [4, 'Excellent', '●●●●○'],
  [3.9, 'Great', '●●●●○'],
  [3, 'Great', '●●●○○'],
  [2.5, 'Fair', '●●◐○○'],
  [1, 'Bad', '●○○○○'],
  [0.4, 'Poor', '◐○○○○'],
  [-1, '', '○○○○○'],
  [Number.NaN, '', '○○○○○'],
])('a score of %s is "%s", %s', (score, word, stars) => {
  const signs = { full: '●', half: '◐', empty: '○' };
  expect(getReviewText(score, ratingCategory)).toBe(word);
  expect(
    starFills(score, 5)
      .map((fill) => signs[fill])
      .join(''),
  ).toBe(stars);
});

test.each([
  ['begins with a capital', 'fine ', '"Fine"'],
  ['is whole up to the limit', 'A'.repeat(415), `"${'A'.repeat(415)}"`],
  ['is cut beyond it', 'A'.repeat(416), `"${'A'.repeat(415)}..."`],
])('a quotation %s', (_, text, quoted) => expect(quote(text)).toBe(quoted));

describe('the score and the reviews on one page', () => {
  const blocks = (
    <>
      <RatingHeader aemContent={{ ratingCategory, separator: '.' }} navigation={navigation} />
      <TrustPilotCustomerReviews aemReviews={{ title: 'What customers say' }} />
    </>
  );

  test('both show, and a later failure of another block takes no review away', async () => {
    const toasts = jest.spyOn(toast, 'show');
    const store = createAppStore();
    await show(blocks, store);
    await untilAnswered();
    for (const text of ['Excellent', '18.342', 'Priya N.', '4.71']) screen.getByText(text);
    screen.getAllByRole('img', { name: '4.5 out of 5 stars' });

    await giveFault({ match: 'getTrustPilotReviews', kind: 'error' });
    await act(async () => store.dispatch(getTrustedReviewsRequest()));
    await untilAnswered();
    screen.getByText('Priya N.');
    expect(toasts).not.toHaveBeenCalled();
  });

  test('a failure is told once, and ends the loaders', async () => {
    const toasts = jest.spyOn(toast, 'show');
    await giveFault({ match: 'getTrustPilotReviews', kind: 'error', message: 'No reviews today' });
    await giveFault({ match: 'quality.json', kind: 'error', status: 500 });
    await show(blocks);
    await untilAnswered();
    expect(toasts.mock.calls).toEqual([[expect.objectContaining({ text1: 'No reviews today' })]]);
    screen.getByText('What customers say');
    expect(screen.queryAllByRole('img')).toEqual([]);
    expect(screen.queryAllByRole('progressbar', { includeHiddenElements: true })).toEqual([]);
  });
});

test('the arrows of the carousel end at its first and its last review', async () => {
  await show(<Testimonial />);
  const arrow = (name: string) => screen.getByRole('button', { name });
  await screen.findByText('Hannah L.');
  expect(arrow('Back')).toBeDisabled();
  await fireEvent.press(arrow('Next'));
  await fireEvent.press(arrow('Next'));
  expect(arrow('Back')).toBeEnabled();
  expect(arrow('Next')).toBeDisabled();
});
