import { useIsFocused } from '@react-navigation/native';
import { Fragment, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';

/**
 * Draws a page afresh after the language or the country has changed. Prices and dates are worked out once for the
 * same values, so a page that is still open would keep those of before. The page that the customer is on stays as
 * it is until they leave it, with all that they entered.
 */
export function CurrentTexts({ children }: { children: ReactNode }) {
  const { i18n } = useTranslation();
  const country = useSelector(() => Config.countryCode);
  const isFocused = useIsFocused();
  const current = `${i18n.language} ${country}`;
  const [drawnIn, setDrawnIn] = useState(current);
  if (!isFocused && drawnIn !== current) setDrawnIn(current);
  return <Fragment key={drawnIn}>{children}</Fragment>;
}
