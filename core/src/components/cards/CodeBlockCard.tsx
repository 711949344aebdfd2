import { useTranslation } from 'react-i18next';
import { getDynamicValues } from '@/content/contentTexts';
import { SuccessCard } from './success/SuccessCard';

export interface CodeBlockTexts {
  exceededLimitLabel?: string;
  /** The minutes that are left go in its `{0}`. */
  exceededLimitDesc?: string;
}

/** Stands in place of whatever needs a one-time code, while `readCodeBlock` finds a block. */
export function CodeBlockCard({ texts, minutesLeft }: { texts?: CodeBlockTexts; minutesLeft: number }) {
  const { t } = useTranslation();
  return (
    <SuccessCard
      hideIcon
      alertIcon
      title={texts?.exceededLimitLabel || t('exceedTheLimit')}
      description={
        getDynamicValues(texts?.exceededLimitDesc, [minutesLeft]) ||
        `${t('exceedTheLimitDesc')} ${minutesLeft} ${t('minutes')}`
      }
    />
  );
}
