/*
 * Draws one step of the Dutch contract order from the blocks of its content page. Each block is
 * matched by its ':type' with a renderer: progress, texts, the ordered product and support are
 * shared by the steps, and a step adds its own through ownBlocks. Blocks are drawn in the order of
 * the page, and those without a renderer are left out, as are the website's footer texts. The
 * order card takes its rows from the cart and the configurator's page from the store.
 */
import { Fragment, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  GET_INFORMATIVE_CARD,
  GET_PROGRESS_STEP,
  GET_TERMS_PRIVACY,
  PURCHASE_SUMMARY_NL,
} from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { RichHTMLTextComponent } from '@/components/html/RichHTMLTextComponent';
import { Screen } from '@/components/layout/Screen';
import { OrderProgressStep } from '@/components/order/OrderProgressStep';
import { PurchaseSummary } from '@/components/order/PurchaseSummary';
import { SimPurchaseSupport } from '@/components/order/SimPurchaseSupport';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { pageTags } from '@/content/blocks/textStyles';
import { getDynamicValues } from '@/content/contentTexts';
import type { AEMComponent, AEMComponentList } from '@/content/pageReaders';
import type { ContentPage } from '@/content/useContentPage';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { COLORS } from '@/theme/palette';
import type { NewContract } from './contractOrder';

/**
 * Keyed by a block's ':type'. Partial makes a lookup possibly undefined, so callers have to allow
 * for a type that has no renderer.
 */
type BlockRenderers = Partial<Record<string, (block: AEMComponent) => ReactNode>>;

interface ContractStepProps {
  navigation: Navigation;
  page: Pick<ContentPage, 'status' | 'data' | 'retry'>;
  /**
   * May be undefined while the page is loading; the step then draws no blocks.
   */
  blocks: AEMComponentList | undefined;
  /** How the step draws the blocks that are its own, by their type. */
  ownBlocks: BlockRenderers;
  cartData: NewContract | undefined;
  /** For a text block without a text. */
  fallbackText: string;
  /** The step that is marked where the page names none, or the first. */
  fallbackStep?: number;
  /** The id of a text that shows also below the support card. */
  footnoteId?: string;
  isBusy?: boolean;
  summaryTestID: string;
}

/** A step of the order of a Dutch contract: its page, block by block. */
export function ContractStep({ blocks = [], ownBlocks, navigation, ...step }: ContractStepProps) {
  const { t } = useTranslation();
  // The step's own renderers are spread last, so one under a shared type replaces the shared one.
  const renderers: BlockRenderers = {
    // An index of 0 counts as not given, since || passes over it: with activeStepIndex 0 and
    // fallbackStep 2 the marked step is 2, while an index of 1 stays 1.
    [GET_PROGRESS_STEP]: ({ pageLinks, activeStepIndex }) => (
      <OrderProgressStep dataArray={pageLinks} activeIndex={activeStepIndex || step.fallbackStep} />
    ),
    [GET_TERMS_PRIVACY]: ({ text }) => (
      <View style={styles.text}>
        <RichHTMLTextComponent
          text={text || step.fallbackText}
          navigation={navigation}
          tagsStyles={pageTags}
          reskinTags={withoutMargins}
        />
      </View>
    ),
    // The title is a template that gets the name of the chosen contract length, or an empty string
    // when none was chosen. Editing leads back to the configurator without any parameters.
    [PURCHASE_SUMMARY_NL]: ({ title, editLabel }) => (
      <OrderCard
        title={getDynamicValues(title, [step.cartData?.selectedContract?.title ?? ''])}
        editLabel={editLabel}
        onEdit={() => moveTo(navigation, 'navigate', ScreenMap.PostPaidScreenNL)}
        cartData={step.cartData}
        testID={step.summaryTestID}
      />
    ),
    [GET_INFORMATIVE_CARD]: ({ heading, helplineNumber, moreInfo }) => (
      <SimPurchaseSupport heading={heading} helplineNumber={helplineNumber} moreInfo={moreInfo} />
    ),
    ...ownBlocks,
  };
  // The texts below the support card are the footer of the website.
  const end = blocks.findIndex((block) => block[':type'] === GET_INFORMATIVE_CARD);
  // With the support card at place 4, a text at place 3 stays and one at place 5 is dropped,
  // unless its id is footnoteId. Blocks of other types are kept wherever they stand. Without a
  // support card end is -1 and nothing is dropped, which is why end >= 0 is checked: otherwise
  // every place would lie after it.
  const isOfFooter = (block: AEMComponent, place: number) =>
    block[':type'] === GET_TERMS_PRIVACY &&
    end >= 0 &&
    place > end &&
    !(step.footnoteId && block.id === step.footnoteId);

  // The first block gives the screen its title, whatever its type, with a translated text as the
  // fallback. A block without an id takes its place as its key, and a missing ':type' is looked up
  // as an empty string, so it needs no check of its own.
  return (
    <Screen
      title={blocks[0]?.title || t('personalDetails')}
      header={{ showActionIcons: true }}
      page={step.page}
      isBusy={step.isBusy}
      ground="tinted"
      scrollProps={{ showsVerticalScrollIndicator: false }}
    >
      {blocks.map((block, place) => (
        <Fragment key={block.id ?? place}>
          {!isOfFooter(block, place) && renderers[block[':type'] ?? '']?.(block)}
        </Fragment>
      ))}
    </Screen>
  );
}

/**
 * The cart may be undefined; the card then keeps its head and passes no products to the summary.
 */
interface OrderCardProps {
  title: string;
  editLabel?: string;
  onEdit(): void;
  cartData: NewContract | undefined;
  testID: string;
}

/** What is ordered, at the prices that the configurator showed. */
function OrderCard({ title, editLabel, onEdit, cartData, testID }: OrderCardProps) {
  // The configurator's page is read from the store and not fetched here, so the card depends on
  // what an earlier screen has loaded. The amounts come from productList in the cart, which later
  // steps leave unchanged.
  const configuratorPage = useSelector(({ aemOffers }: RootState) => aemOffers.postpaidDetailsNL);
  return (
    <View style={styles.card}>
      <View testID={testID} style={styles.head}>
        <Heading level={3} style={styles.title}>
          {title}
        </Heading>
        <EditLink label={editLabel} onPress={onEdit} />
      </View>
      <PurchaseSummary
        showProduct
        lastItemSeparator
        hideSeparator
        productList={cartData?.productList}
        postPaidPageDetails={configuratorPage}
        promoDiscountLabel={cartData?.promoDiscountLabel}
      />
    </View>
  );
}

/**
 * The label comes from the content, so a page that leaves it out or empty removes the link
 * altogether. The remaining props go straight to Touchable. The personal summary uses it too.
 */
export function EditLink({ label, ...link }: { label?: string; onPress(): void; testID?: string }) {
  return label ? (
    <Touchable {...link}>
      <Body bold tone="link">
        {label}
      </Body>
    </Touchable>
  ) : null;
}

/** The page gives its texts their margins. */
const withoutMargins = { h2: { paddingHorizontal: 0 }, h3: { paddingHorizontal: 0 } };

const styles = StyleSheet.create({
  // A text of the content brings space of its own above and below.
  text: { marginTop: -12, marginBottom: -8 },
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: COLORS.tuvoraWhite },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  title: { flex: 1 },
});
