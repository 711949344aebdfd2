import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollViewProps, View } from 'react-native';
import { GET_DASHBOARD_NEXT_BILL, GET_POSTPAID_PREVIOUS_BILL } from '@/common/constants/contentTypes';
import { toContentUrl } from '@/common/links/url';
import { getScreenHeight } from '@/common/screen/scale';
import { Touchable } from '@/components/buttons/Touchable';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { Screen } from '@/components/layout/Screen';
import { GeneralPopUp } from '@/components/popups/GeneralPopUp';
import { ProductInfoHeader } from '@/components/rows/ProductInfoHeader';
import { useScrollToTop } from '@/components/scrolling/useScrollToTop';
import { MultiMsisdnSelectComponent } from '@/components/sims/MultiMsisdnSelectComponent';
import type { ScreenProps } from '@/navigation/moveTo';
import { TextStyles } from '@/theme/designTokens';
import { NotLoaded } from '../NotLoaded';
import { BillsOverviewCard } from './BillsOverviewCard';
import type { PreviousBillsBlock } from './billContent';
import { processServerData } from './billRules';
import { styles } from './billStyles';
import { FormatChooser } from './FormatChooser';
import { NextBillChargeCard } from './NextBillChargeCard';
import { PreviousBillsCardComponent } from './PreviousBillsCardComponent';
import { useBills } from './useBills';
import { useMonthDownload } from './useMonthDownload';

/** The share of the screen's height from which the top is far away. */
const FAR_DOWN = 0.3;

/** A contract's bills: month by month, the coming one, and the invoices. */
export function BillDetailsScreen({ navigation }: ScreenProps<'BillDetailsScreen'>) {
  const { t, i18n } = useTranslation();
  const { page, number, hasPicker, numbers, onRefreshMsisdn } = useBills();
  const download = useMonthDownload(number.phone);
  const { scrollRef, scrollToTop } = useScrollToTop();
  const [isFarDown, setFarDown] = useState(false);
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) =>
    setFarDown(nativeEvent.contentOffset.y > getScreenHeight() * FAR_DOWN);

  const nextBill: { heading?: string; title?: string } | undefined = page.data?.[GET_DASHBOARD_NEXT_BILL];
  const previous: PreviousBillsBlock = page.data?.[GET_POSTPAID_PREVIOUS_BILL] ?? {};
  const { subHeading, downloadItems, modal } = previous.usageHistoryMenuButton ?? {};
  const { data } = number;

  return (
    <View style={styles.container}>
      <Screen
        title={nextBill?.heading || page.data?.header?.title}
        header={{ showActionIcons: true }}
        // Bills can be read without the content's texts, and don't wait for newer ones.
        page={page.data || page.status === 'failure' ? [] : page}
        isBusy={number.isLoading}
        ground="tinted"
        scrollRef={scrollRef}
        scrollProps={{ onScroll, scrollEventThrottle: 16 }}
        contentStyle={styles.scrollViewStyle}
      >
        {hasPicker && (
          <MultiMsisdnSelectComponent
            multiMsisdnData={numbers}
            selectedMsisdn={number.phone}
            onRefreshMsisdn={onRefreshMsisdn}
            hideSimStatus
            hideListStatus
            selectedMsisdnStyle={styles.selectedMsisdnStyle}
          />
        )}
        {number.hasFailed && <NotLoaded onRetry={number.reload} />}
        {!number.hasFailed && (data || !number.isLoading) && (
          <BillsOverviewCard
            data={processServerData(data?.bills, i18n.language)}
            aemContentPostPaidBill={page}
          />
        )}
        {data && nextBill && (
          <View>
            <ProductInfoHeader
              textStrong
              title={nextBill.title || t('billsInfo')}
              titleTextStyle={styles.titleStyle}
              style={styles.nextBillHeaderContainer}
            />
            <NextBillChargeCard
              billData={data.currentBill}
              latestBill={data.latestBill}
              aemContent={nextBill}
              showMonthlyCharges
              showAdditionalCharges
              textStrong
              fontFamily={TextStyles.titleSection}
              style={styles.nextBill}
            />
          </View>
        )}
        <PreviousBillsCardComponent
          billData={data?.bills}
          navigation={navigation}
          aemContentPostPaidBill={page}
          style={styles.marginBottom}
          {...download.link}
        />
      </Screen>
      {isFarDown && previous.goToTop && !number.isLoading ? (
        <Touchable
          aria-label={t('goToTop')}
          onPress={() => scrollToTop()}
          style={styles.gotoTopContainerStyle}
        >
          <CachedSvgUri uri={toContentUrl(previous.goToTopIcon) ?? ''} width={24} height={24} />
        </Touchable>
      ) : null}
      <FormatChooser {...download.formats} title={subHeading} labels={downloadItems} />
      <GeneralPopUp
        {...download.explanation}
        heading={modal?.title}
        Description={modal?.description}
        CancelButtonText={modal?.buttons?.close?.label || t('close')}
      />
    </View>
  );
}
