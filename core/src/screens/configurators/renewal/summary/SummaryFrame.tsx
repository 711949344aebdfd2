import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { GET_TEXT_DATA } from '@/common/constants/contentTypes';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { FormPanel } from '@/components/layout/FormPanel';
import { Screen } from '@/components/layout/Screen';
import { PurchaseSummary, type PurchaseSummaryProps } from '@/components/order/PurchaseSummary';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { AEMComponentList, AEMComponentMap } from '@/content/pageReaders';
import type { ContentPage } from '@/content/useContentPage';
import { ScreenMap } from '@/navigation/routes';
import { NumberBox } from '@/screens/configurators/widgets/NumberBox';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { COLORS } from '@/theme/palette';
import type { RenewalOrder } from './renewalOrder';
import { type SummaryScreenProps, useRenewal } from './useRenewal';

export const testName = (name: string) => TEST_IDS.RETENTION_CONFIGURATOR_SCREEN + Config.countryCode + name;

export interface SummaryProps extends SummaryScreenProps {
  cartData: RenewalOrder;
}

interface TextBlock {
  ':type'?: string;
  id?: string;
  text?: string;
  isNewDesign?: boolean;
}

interface SummaryFrameProps extends SummaryProps {
  page: Pick<ContentPage, 'status' | 'retry'> & { data?: AEMComponentMap; dataArray?: AEMComponentList };
  title?: string;
  /** Heads the price table. */
  contractName?: string;
  prices: Pick<PurchaseSummaryProps, 'productList' | 'discountLabel' | 'postPaidPageDetails'>;
  buttonLabel?: string;
  /** All that has to be ticked is. */
  isAccepted: boolean;
  isBusy?: boolean;
  /** What the country asks the customer to read and accept. */
  children: ReactNode;
}

/** The last page of a renewal, as far as both countries share it: prices, the page's texts, and the button. */
export function SummaryFrame(props: SummaryFrameProps) {
  const { cartData, page, title, contractName, prices, isAccepted, children } = props;
  const { renew, isSending } = useRenewal(props, cartData);
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  // Another tab may select a prepaid number.
  const [hasSeveral] = useState(isPostpaidMultiMsisdnEnabled);
  const offerId = cartData.offerDetails[0]?.offerId ?? '';
  const notes = (page.dataArray ?? [])
    .filter((block) => block[':type'] === GET_TEXT_DATA)
    .filter(({ isNewDesign }: TextBlock) => !isNewDesign || cartData.isDERetention)
    .map(({ id, text }: TextBlock, place) => <HTMLTextComponent key={id ?? place} text={text} isFlush />);

  return (
    <Screen
      title={page.data?.header?.title || 'Retention Contract Summary'}
      header={{ showActionIcons: true }}
      ground="tinted"
      page={page}
      isBusy={isSending || props.isBusy}
    >
      {title ? (
        <Heading level={1} testID={testName(TEST_IDS.TEXT_YOUR_RENEWAL)}>
          {title}
        </Heading>
      ) : null}
      {hasSeveral && (
        <View style={styles.number}>
          {notes}
          <NumberBox msisdn={cartData.msisdn} />
        </View>
      )}
      <View style={styles.card}>
        <View testID={testName(offerId + TEST_IDS.TEXT_CURRENT_PLAN_DURATION)} style={styles.head}>
          <Heading level={2}>{contractName}</Heading>
          {cartData.durationLabel ? <Body size="small">{cartData.durationLabel}</Body> : null}
        </View>
        <PurchaseSummary
          {...prices}
          showProduct
          hideSeparator
          lastItemSeparator
          screenIdentifier={ScreenMap.RetentionContractSummaryScreen}
          promoDiscountLabel={cartData.promoDiscountLabel}
          perMonthLabel={cartData.perMonthLabel}
          accessibilityID={testName(offerId)}
        />
      </View>
      {children}
      <Button
        capitalize
        disabled={!isAccepted || isSending}
        onPress={renew}
        clickEvent={ScreenMap.RetentionOrderSubmittedScreen}
        accessibilityID={testName(
          TEST_IDS.RENEW_PACKAGE_NOW + (isAccepted ? TEST_IDS.ENABLED : TEST_IDS.DISABLED),
        )}
      >
        {props.buttonLabel}
      </Button>
      {!hasSeveral && notes.length > 0 && <Card>{notes}</Card>}
    </Screen>
  );
}

export const Card = ({ children }: { children: ReactNode }) => (
  <FormPanel style={styles.close}>{children}</FormPanel>
);

const styles = StyleSheet.create({
  number: { gap: 8 },
  card: { borderRadius: 12, backgroundColor: COLORS.tuvoraWhite },
  head: { gap: 2, paddingHorizontal: 16, paddingTop: 16 },
  close: { gap: 8 },
});
