import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getExcomEntryPoint,
  logTabViewItemAddOnsListFromAEM,
  logTabViewItemListFromAEM,
} from '@/analytics/productLists';
import { ROAMING_PLAN_OFFERS } from '@/common/constants/contentValues';
import { JourneyName, StartJourneyTouchPoint } from '@/common/enums/journeys';
import {
  getStartJourneyAddonExcomValue,
  isAllowedTouchpointAnalytics,
} from '@/common/purchase/addOnEntryPoints';
import { dispatch, getState } from '@/common/store/stateAccess';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import type { FeatureBlocks } from '@/content/blocks/featureBlocks';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { updateBestSimOnlySelectedTabIndexRequest } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { type Tab, TabRow } from '@/screens/shop/TabRow';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { TabsContent } from './offerContent';

type TabsProps = FeatureBlocks['TabsOfferPlansList'];

const isForAddOns = ({ tabTheme }: TabsContent) => tabTheme === 'addOnSelector';

/** The tab that a link names, else the one that was chosen last, in whichever block. */
function firstTab(tabs: TabsContent, named?: string | null): number {
  const canBeNamed = named && isForAddOns(tabs);
  const asked = canBeNamed
    ? (tabs.optionalTabConfigs?.findIndex(({ identifier }) => identifier === named) ?? -1)
    : -1;
  return asked < 0 ? (getState().oldReducer.bestSimOnlyTabIndex ?? 0) : asked;
}

function reportTab(index: number, { dataObject, aemContent, identifier, params }: TabsProps) {
  const { startJourneyTouchPoint: touchPoint } = params;
  if (isForAddOns(dataObject)) {
    const entryPoint = getStartJourneyAddonExcomValue(touchPoint);
    logTabViewItemAddOnsListFromAEM(aemContent, touchPoint, index, entryPoint, entryPoint);
  } else if (identifier === ScreenMap.OrderNewSim) {
    const isFromShop = touchPoint === StartJourneyTouchPoint.ShopNow;
    const journey = isFromShop ? JourneyName.shopNowAddSim : JourneyName.dashboardAddSimBanner;
    const entryPoint = getExcomEntryPoint(touchPoint, journey);
    const skip = !isAllowedTouchpointAnalytics(touchPoint);
    logTabViewItemListFromAEM(aemContent, '', 0, index, entryPoint, entryPoint, skip);
  } else {
    logTabViewItemListFromAEM(aemContent, params.floatingMenuType, params.planState, index);
  }
}

function tabsOf(content: TabsContent, selected: number): Tab[] {
  const keys = content[':itemsOrder'] ?? [];
  const badge = content.activeItem === 'item_2' ? undefined : content.badgeText;
  return keys.map((key, index) => {
    const onLast = index === keys.length - 1 ? { badge, badgeTestID: TEST_IDS.OFFER_LABEL } : {};
    const title = content[':items']?.[key]?.['cq:panelTitle'];
    if (!isForAddOns(content)) return { title, testID: TEST_IDS.PDP_TITLE + title, ...onLast };
    const { identifier, mobileTitle, activeIcon, defaultIcon } = content.optionalTabConfigs?.[index] ?? {};
    const path = index === selected ? activeIcon : defaultIcon;
    const icon = path ? (
      <ImageSvgUri key={key} iconUri={path} svgStyle={styles.icon} imageStyle={styles.icon} />
    ) : undefined;
    return { title: mobileTitle, icon, testID: identifier, ...onLast };
  });
}

function groundOf(content: TabsContent) {
  if (content.tabTheme === ROAMING_PLAN_OFFERS) return SemanticColors.bgWeak;
  return isForAddOns(content) ? SemanticColors.containerBg : SemanticColors.iconLink;
}

/** A row of tabs, and under it the blocks of the chosen one, drawn as a page of their own. */
export function TabsOfferPlansList(props: TabsProps) {
  const { navigation, identifier, params, userSessionResponse } = props;
  const content: TabsContent = props.dataObject;
  const reskin = useReskinStyle();
  const [chosen, setChosen] = useState(() => firstTab(content, params.selectedTabIdentifier));
  const keys = content[':itemsOrder'] ?? [];
  if (!keys.length) return null;

  // The block that stored the choice may have had more tabs.
  const selectedIndex = chosen < keys.length ? chosen : 0;
  const blocks = content[':items']?.[keys[selectedIndex] ?? '']?.[':items'] ?? {};
  const data = {
    array: Object.values(blocks),
    detailedViewPlans: blocks.detailedviewplans,
    selectedIndex,
    dataObject: content,
  };
  const screen =
    identifier || (isForAddOns(content) ? ScreenMap.AddOnScreen : ScreenMap.BestSimOnlyDealsDetail);
  const select = (index: number) => {
    dispatch(updateBestSimOnlySelectedTabIndexRequest(index));
    setChosen(index);
    if (index !== selectedIndex) reportTab(index, props);
  };

  return (
    <View testID={TEST_IDS.HEADER_TEXT_TITLE + identifier}>
      {keys.length > 1 && (
        <View
          style={[
            styles.row,
            { backgroundColor: content.backgroundColor || COLORS.tuvoraLightBlue },
            reskin(ReskinTypes.bg, { color: groundOf(content) }),
          ]}
        >
          <TabRow
            look={isForAddOns(content) ? 'chips' : 'segments'}
            tabs={tabsOf(content, selectedIndex)}
            selected={selectedIndex}
            onSelect={select}
          />
        </View>
      )}
      <View key={selectedIndex}>
        {renderAEMUI(
          { status: 'success', data },
          navigation,
          screen,
          undefined,
          userSessionResponse,
          params,
          undefined,
          false,
          undefined,
          props.onBuyPress,
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingVertical: 16 },
  icon: { width: 24, height: 24 },
});
