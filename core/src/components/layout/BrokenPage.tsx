import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/buttons/Button';
import { FailurePicture } from '@/components/illustrations/pictures';
import { hideLaunchScreen } from '@/platform/screen/launchScreen';
import { NoticePage } from './NoticePage';

/** Takes the place of a page that can't be drawn. The rest of the app goes on. */
export function BrokenPage({ onTryAgain }: { onTryAgain(): void }) {
  const { t } = useTranslation();
  // The very first page may be the one that fails.
  useEffect(hideLaunchScreen, []);
  return (
    <NoticePage picture={<FailurePicture width={200} height={160} />} title={t('somethingWentWrong')}>
      <Button onPress={onTryAgain}>{t('tryAgain')}</Button>
    </NoticePage>
  );
}
