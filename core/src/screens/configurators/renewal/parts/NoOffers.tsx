/*
 * Turns the alert from the page content into a warning with at most one button, which opens a link
 * outside the app.
 */
import { openExternal, toContentUrl } from '@/common/links/url';
import { WarningIcon } from '@/components/icons/signs';
import { Alert } from '@/components/kit/Alert';
import { AlertVariant, ButtonVariant, ButtonVariants } from '@/theme/designSystemVariants';
import { COLORS } from '@/theme/palette';
import type { EmptyOffersAlert } from '../renewalContent';

const Warning = () => <WarningIcon backgroundColor="transparent" fill={COLORS.tuvoraBlack} />;

/** Stands in place of the offers for a contract that has none. */
export function NoOffers({ title, description, variant = AlertVariant.WARNING, ctas }: EmptyOffersAlert) {
  const cta = ctas?.main;
  // Without a main call to action this stays undefined. A variant of "x" is matched against
  // "button-x", and one that matches nothing becomes primary.
  const main = cta && {
    children: cta.label,
    variant:
      Object.values(ButtonVariants).find((known) => known === `button-${cta.variant}`) ??
      ButtonVariant.Primary,
    onPress() {
      const address = toContentUrl(cta.link);
      // A link that yields no address makes the press do nothing.
      if (address) openExternal(address);
    },
  };
  return <Alert icon={Warning} variant={variant} title={title} description={description} ctas={{ main }} />;
}
