import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ignorePopupIds } from '@/common/constants/contentMarkers';
import { GET_TEXT_DATA, PLAN_PURCHAGE } from '@/common/constants/contentTypes';
import { formatAmount } from '@/common/format/prices';
import { heightScript, readHeight } from '@/common/links/pageHeight';
import { isSamePage, openExternal, toContentUrl } from '@/common/links/url';
import { WebBox } from '@/components/browser/WebBox';
import { Button } from '@/components/buttons/Button';
import { RichHTMLTextComponent } from '@/components/html/RichHTMLTextComponent';
import { AppLoader } from '@/components/modal/AppLoader';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { popUpTextLook } from './textLooks';
import { fragmentAddressOf, type TextBlock, type TopUpBlock } from './topUpOffers';

interface TopUpModalProps {
  visible: boolean;
  title: string;
  /** The gateway's type of the offer; none for a web page. */
  displayType?: string;
  /** The blocks that tell of an offer, or the text whose web page is shown. */
  planData: TopUpBlock[] | TextBlock;
  /** In cents. */
  price?: number;
  /** A purchase button was pressed. */
  onPress(block: TopUpBlock, displayType: string | undefined): void;
  onClose(): void;
  onDismiss?(): void;
}

/** Tells of an offer before it is bought, or shows the web page behind an info icon. */
export function TopUpModal(props: TopUpModalProps) {
  const { visible, title, displayType, planData, price = 0, onPress, onClose, onDismiss } = props;
  const isList = Array.isArray(planData);
  return (
    <Sheet
      isVisible={visible}
      title={title}
      onClose={onClose}
      onDismiss={onDismiss}
      scrollsItself={!isList}
      closeTestID={TEST_IDS.DEV_SETTING_TEXTBUTTON_CLOSE}
    >
      {isList ? (
        planData.map((block, index) => (
          <Entry key={index} block={block} price={price} onPressTopup={() => onPress(block, displayType)} />
        ))
      ) : (
        <InfoPage block={planData} />
      )}
    </Sheet>
  );
}

function Entry({ block, price, onPressTopup }: { block: TopUpBlock; price: number; onPressTopup(): void }) {
  if (block[':type'] === PLAN_PURCHAGE) {
    return (
      <Button onPress={onPressTopup} style={styles.buy}>
        {getDynamicValues(block.buttonLabel, [formatAmount(price / 100)])}
      </Button>
    );
  }
  if (block[':type'] !== GET_TEXT_DATA || ignorePopupIds.includes(block.id ?? '')) return null;
  const backgroundColor = block.backgroundColorHexCode;
  return (
    <View style={[styles.text, backgroundColor ? [styles.onGround, { backgroundColor }] : undefined]}>
      <RichHTMLTextComponent text={block.text} data={block} currentFlow="model" {...popUpTextLook} />
    </View>
  );
}

const FIRST_HEIGHT = 300;

/** A short page gets a little more room than it needs, a long one all there is. */
export function boxHeightOf(pageHeight: number | undefined, room: number): number {
  if (pageHeight === undefined) return FIRST_HEIGHT;
  return pageHeight <= FIRST_HEIGHT ? pageHeight + 50 : room * 0.9;
}

function InfoPage({ block }: { block: TextBlock }) {
  const [pageHeight, setPageHeight] = useState<number>();
  const room = useWindowDimensions().height;
  const address = toContentUrl(fragmentAddressOf(block)) ?? undefined;
  const mayGo = (link: string) => {
    if (isSamePage(link, address)) return true;
    void openExternal(link);
    return false;
  };
  return (
    <View style={[styles.page, { height: boxHeightOf(pageHeight, room) }]}>
      <WebBox
        address={address}
        script={heightScript}
        origins={['*']}
        isCached={false}
        hasOneWindow
        mayGo={mayGo}
        loading={<AppLoader />}
        onMessage={(message) => setPageHeight(readHeight(message) ?? pageHeight)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { borderRadius: 12, paddingBottom: 12 },
  onGround: { paddingHorizontal: 16, paddingTop: 12 },
  buy: { marginTop: 8 },
  page: { flexShrink: 1, overflow: 'hidden', borderRadius: 8 },
});
