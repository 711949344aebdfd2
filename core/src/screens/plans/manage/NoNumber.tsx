import { useTranslation } from 'react-i18next';
import { Config } from '@/common/config/config';
import { Button } from '@/components/buttons/Button';
import { VerifyPhone } from '@/components/icons/things';
import { NoticePage } from '@/components/layout/NoticePage';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useCustomer } from '@/state/user/useCustomer';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** For an account without a number, which has no plans either: the way to one. */
export function NoNumber({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation();
  const color = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.iconHighlight });
  const email = useCustomer((customer) => customer.email);
  const addNumber = () =>
    moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
      email,
      currentCountry: Config.countryCode,
      showCrossButton: true,
    });
  return (
    <NoticePage picture={<VerifyPhone color={color} />} title={t('noNumberYet')}>
      <Button clickEvent={ScreenMap.VerifyPhone} onPress={addNumber}>
        {t('addNewNumber')}
      </Button>
    </NoticePage>
  );
}
