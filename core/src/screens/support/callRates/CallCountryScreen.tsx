import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GET_INTERNATIONAL_RATES_DATA, GET_TERMS_PRIVACY } from '@/common/constants/contentTypes';
import { ERROR_TYPES } from '@/common/enums/errors';
import { tellFailure } from '@/common/errors/toasts';
import { Button } from '@/components/buttons/Button';
import { Screen } from '@/components/layout/Screen';
import { fetchInternationalCallDataRequest } from '@/content/aemMinor';
import { useContentPage } from '@/content/useContentPage';
import type { ScreenProps } from '@/navigation/moveTo';
import { toast } from '@/platform/screen/toast';
import { CallCountry } from './CallCountry';
import type { CallCountryEntry, WhereToCall } from './callRatesContent';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    CallCountryScreen: { item: CallCountryEntry; data: WhereToCall };
  }
}

/** What calls from home to another country cost. */
export function CallCountryScreen({ route }: ScreenProps<'CallCountryScreen'>) {
  const { t } = useTranslation();
  const { item, data } = route.params ?? {};
  const [country, setCountry] = useState(item);
  const url = country?.url ?? '';
  const page = useContentPage(fetchInternationalCallDataRequest, { input: { url }, always: true });
  const { status, kind, message, code } = page;
  const hasFailed = status === 'failure';

  useEffect(() => {
    if (!hasFailed) return;
    tellFailure({ kind, message, code: code || ERROR_TYPES.INTL_CALL_DATA_ERROR });
    return toast.hide;
  }, [hasFailed]);

  const choose = (chosen: CallCountryEntry) => {
    setCountry(chosen);
    if (chosen.url === country?.url) page.retry();
  };

  return (
    <Screen
      title={page.data?.header?.title ?? country?.name}
      header={{ showActionIcons: true }}
      // Another country can be chosen also while this one loads, or has failed.
      page={{ status, data: true, retry: page.retry }}
      ground="tinted"
    >
      <CallCountry
        item={country}
        data={data}
        internationalRateData={page.data?.[GET_INTERNATIONAL_RATES_DATA]}
        footerText={page.data?.[GET_TERMS_PRIVACY]?.text}
        onItemSelected={choose}
      />
      {hasFailed && <Button onPress={page.retry}>{t('tryAgain')}</Button>}
    </Screen>
  );
}
