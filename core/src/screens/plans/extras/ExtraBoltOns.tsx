import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { GET_DASHBOARD_DATACAP, GET_DASHBOARD_PLAN_EXTRAS } from '@/common/constants/contentTypes';
import { NL } from '@/common/constants/countries';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { CardText } from '@/components/cards/CardText';
import { cardStyles } from '@/components/cards/cardStyles';
import { InfoButton } from '@/components/cards/InfoButton';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { ElectricityIconSVG } from '@/components/icons/things';
import { AppLoader } from '@/components/modal/AppLoader';
import { Modal } from '@/components/modal/Modal';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { TEST_IDS } from '@/components/testIds';
import type { ExtraBolton, GetDashboardData } from '@/gateway/graphql/documents/dashboard';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ExtraCards } from './ExtraCards';
import { type ExtraLocks, ExtraRow } from './ExtraRow';
import { shownDataCap, shownExtras } from './shownExtras';
import { isChangingToSmallPlan } from './smallPlan';
import { useExtraChange } from './useExtraChange';

export interface ExtraBoltOnsProps extends Omit<ExtraLocks, 'losesExtras'> {
  extraBoltons?: ExtraBolton[] | null;
  dashboardAll?: GetDashboardData | null;
  /** The list is the data cap alone. */
  dataCap?: boolean;
  /** A row of cards in place of a list. */
  horizontal?: boolean;
  /** Called with the explanation that the content has. */
  infoIconPressCallback?(info: Dynamic): void;
  /** An extra has changed: the dashboard data are out of date. */
  onChangeSwitch?(): void;
  style?: StyleProp<ViewStyle>;
}

const useTexts = (type: string): Dynamic =>
  useSelector(({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data?.[type]);

/** Plans of the first two versions have no extras to choose. */
const LAST_WITHOUT_EXTRAS = 2;

/** The extras of a contract, each with its switch. */
export function ExtraBoltOns({
  extraBoltons,
  dashboardAll,
  dataCap = false,
  horizontal,
  infoIconPressCallback,
  onChangeSwitch,
  style,
  ...locks
}: ExtraBoltOnsProps) {
  const { t } = useTranslation();
  const extraTexts = useTexts(GET_DASHBOARD_PLAN_EXTRAS);
  const capTexts = useTexts(GET_DASHBOARD_DATACAP);
  const texts = dataCap ? capTexts : extraTexts;
  const losesExtras = useSelector(isChangingToSmallPlan);
  const change = useExtraChange(extraBoltons, texts);

  const about = { texts, discount: dashboardAll?.contractDiscountAmount };
  const extras = change.withChanges(
    dataCap
      ? shownDataCap(extraBoltons ?? [], {
          ...about,
          isPromoActive: Boolean(locks.cantChangePlanActivePromo),
        })
      : shownExtras(extraBoltons ?? [], { ...about, losesExtras, t }),
  );
  const hasExtras = dataCap || Number(dashboardAll?.planVersion ?? 0) > LAST_WITHOUT_EXTRAS;
  if (!hasExtras || !extras.length) return null;

  const closeSuccess = () => {
    if (change.step !== 'done') return;
    change.close();
    onChangeSwitch?.();
  };
  return (
    <View>
      {horizontal ? (
        <ExtraCards extras={extras} onChange={change.ask} />
      ) : (
        <View style={[cardStyles.card, styles.card, style]}>
          <ListHeader
            title={texts?.title || (dataCap ? undefined : t('planExtras'))}
            hasIcon={!dataCap}
            onPressInfo={infoIconPressCallback && (() => infoIconPressCallback(extraTexts?.infoPopupContent))}
          />
          {locks.hideExtras && extraTexts?.fiveHundredMbExtrasDisabledMessage && (
            <OutlineInfo text={extraTexts.fiveHundredMbExtrasDisabledMessage} />
          )}
          {extras.map((extra, index) => (
            <Fragment key={`${extra.offerId} ${index}`}>
              {index > 0 && <View style={cardStyles.line} />}
              <ExtraRow
                {...locks}
                extra={extra}
                texts={texts}
                isDataCap={dataCap}
                losesExtras={losesExtras}
                onChange={change.ask}
              />
            </Fragment>
          ))}
          <LockNote {...locks} text={texts?.cantChangePlanActivePromoMessage} />
        </View>
      )}
      {change.step === 'sending' && <AppLoader />}
      <ConfirmCancelPopUpModal
        {...change.confirmation}
        isVisible={change.step === 'asking'}
        confirmTitle={texts?.confirmLabel}
        cancelTitle={texts?.cancelLabel}
        onConfirm={change.confirm}
        onCancel={change.cancel}
        onClose={change.cancel}
      />
      <Modal name={change.success.title} isVisible={change.step === 'done'} onClose={closeSuccess}>
        <SuccessCard {...change.success} description="" onPressClose={closeSuccess} />
      </Modal>
    </View>
  );
}

interface ListHeaderProps {
  title?: string;
  hasIcon: boolean;
  onPressInfo?(): void;
}

function ListHeader({ title, hasIcon, onPressInfo }: ListHeaderProps) {
  const reskin = useReskinStyle();
  if (!title) return null;
  return (
    <View style={cardStyles.row}>
      {hasIcon && (
        <ElectricityIconSVG
          width={20}
          height={20}
          strokeWidth={4}
          color={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight })}
        />
      )}
      <CardText look="title" testID={TEST_IDS.EXTRABOLTON_LABEL_TITLE} style={styles.title}>
        {title}
      </CardText>
      {onPressInfo && <InfoButton about={title} testID={TEST_IDS.INFO_ICON + title} onPress={onPressInfo} />}
    </View>
  );
}

/** Why the switches can't be moved. Only Dutch contracts have extras that a promotion locks. */
function LockNote({
  cantChangePlanMessage,
  cantChangePlanActivePromo,
  text,
}: Partial<ExtraLocks> & { text?: string }) {
  const isShown = Config.countryCode === NL && cantChangePlanMessage && cantChangePlanActivePromo && text;
  return isShown ? <OutlineInfo text={text} /> : null;
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  title: { flexShrink: 1 },
});
