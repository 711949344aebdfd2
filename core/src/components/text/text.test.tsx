import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { screen } from '@testing-library/react-native';
import { aemOffersActions } from '@/content/aemOffers';
import { Body } from './Body';
import { Heading } from './Heading';

it.each([
  ['classic', false, 'Chiswick-Bold', 'Roboto-Bold', '#E1001E'],
  ['refreshed', true, 'TuvoraSans-Bold', 'VidododEzez-SemiBold', '#d3183c'],
])(
  'texts take the fonts and colours of the %s look, and their own style over it',
  async (_, isEnabled, titleFont, boldFont, red) => {
    const store = createAppStore();
    const data = { applicationConfigs: { reskinConfigs: { isEnabled } } };
    store.dispatch(aemOffersActions.fetchConfigContentSuccess({ data }));
    await show(
      <>
        <Heading level={1} style={{ color: 'teal' }}>
          Bills
        </Heading>
        <Body size="small" bold tone="error">
          Overdue
        </Body>
      </>,
      store,
    );
    expect(screen.getByRole('heading')).toHaveStyle({ fontFamily: titleFont, color: 'teal' });
    expect(screen.getByText('Overdue')).toHaveStyle({ fontFamily: boldFont, color: red, fontSize: 14 });
  },
);
