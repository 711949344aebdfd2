import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CardText } from '@/components/cards/CardText';
import { cardStyles } from '@/components/cards/cardStyles';
import { requestDashboardData, requestMissingContent } from '../actions/requests';
import { useDashboardModel } from '../model/DashboardModel';

/** Stands where the plans would, when the gateway didn't say what the number holds, or the content how to tell it. */
export function NotLoaded() {
  const { t } = useTranslation();
  const model = useDashboardModel();
  const tryAgain = () => {
    requestMissingContent(model);
    model.set({ forceRefresh: true });
    requestDashboardData(model);
  };
  return (
    <View style={cardStyles.card} role="alert">
      <CardText look="text">{t('somethingWentWrongPleaseTryAgain')}</CardText>
      <Button outline onPress={tryAgain}>
        {t('tryAgain')}
      </Button>
    </View>
  );
}
