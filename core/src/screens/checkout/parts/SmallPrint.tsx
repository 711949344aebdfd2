/*
 * Adds the legal texts to the checkout, each as HTML and each only if it applies and the content
 * has a text for it.
 */
import { DE, GB } from '@/common/constants/countries';
import { linksOutside } from '@/components/cards/linksOutside';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { TEST_IDS } from '@/components/testIds';
import { LineCard } from '../lines/LineCard';
import type { CheckoutView } from '../useCheckout';

const Html = ({ html }: { html: string }) => (
  <AppHtmlRenderer source={{ html }} isFlush renderersProps={linksOutside} />
);

/** A new customer's consent, and the terms where the law wants them at the button. The tick blocks nothing. */
export function SmallPrint({ order: { texts, user, guestLogin, country } }: CheckoutView) {
  // Either a phone number or a guest login is enough to leave the consent out.
  const consent = !user.phone && !guestLogin && texts.consentLabel;
  const terms = (country === GB || country === DE) && texts.termsAndConditionsLabel;
  // The ternaries matter: with a bare `&&`, an empty text would itself become a child outside a
  // text element, which React Native doesn't accept.
  return (
    <>
      {consent ? (
        <LineCard>
          <TVCheckBox
            isHtml
            accessibilityID={TEST_IDS.ORDERDETAILS_CHECKBOX_PRIVACYPOLICY}
            onCheckChanged={() => undefined}
          >
            <Html html={consent} />
          </TVCheckBox>
        </LineCard>
      ) : null}
      {terms ? <Html html={terms} /> : null}
    </>
  );
}
