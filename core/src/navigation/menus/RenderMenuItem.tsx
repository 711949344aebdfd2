import { prePaidWithPromo, retention } from '@/common/constants/navigationLinks';
import type { DynamicPromotionInfo } from '@/common/content/promoBanners';
import { ChevronRightLightSVG } from '@/components/icons/arrows';
import { IconText } from '@/components/rows/IconText';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { floatingMenuStyles as styles } from '@/screens/shop/floatingMenuStyles';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { isShown, type MenuEntry, type MenuFacts } from './menuEntries';
import { RetentionPromoText, retentionPromoTextStyles } from './RetentionPromoText';

/** What decides which entries show, and what their badges say. */
export interface MenuInfo extends MenuFacts {
  dynamicRetentionInfo: DynamicPromotionInfo | null;
  dynamicPrepaidPromoInfo: DynamicPromotionInfo | null;
}

interface RenderMenuItemProps {
  item: MenuEntry;
  info: MenuInfo;
  onPressItem(entry: MenuEntry): void;
  /** The entry stands below a heading; else it is a card of its own. */
  isMenuByCategoryEnabled?: boolean;
}

/** An entry of the More menu, for customers who can use it. */
export function RenderMenuItem({ item, info, onPressItem, isMenuByCategoryEnabled }: RenderMenuItemProps) {
  const reskin = useReskinStyle();
  if (!isShown(item, info)) return null;
  return (
    <IconText
      iconUrl={item.icon}
      iconWidth={isMenuByCategoryEnabled ? 25 : undefined}
      showRightIcon
      renderRightIcon={isMenuByCategoryEnabled ? () => <ChevronRightLightSVG /> : undefined}
      additionalChildren={<PromotionOf item={item} info={info} />}
      onPress={() => onPressItem(item)}
      accessibilityID={`${TEST_IDS.MOREDETAILS_BUTTON_CLOSE}${item.accessibilityId ?? null}`}
      containerStyle={
        isMenuByCategoryEnabled ? [styles.row, reskin(ReskinTypes.border, styles.reskinRow)] : styles.card
      }
      textStyle={styles.text}
    >
      {item.label}
    </IconText>
  );
}

function PromotionOf({ item, info }: Pick<RenderMenuItemProps, 'item' | 'info'>) {
  const labels = useConfigJs((config) => config.postpaidDynamicPromoLabels);
  const isRenewal = item.appNavigationLink === retention;
  if (!isRenewal && item.appNavigationLink !== prePaidWithPromo) return null;
  const promotion = isRenewal ? info.dynamicRetentionInfo : info.dynamicPrepaidPromoInfo;
  return (
    <RetentionPromoText
      promoMonths={promotion?.promoDuration}
      promoDiscount={promotion?.promotionDiscount}
      textStyle={!isRenewal && retentionPromoTextStyles.smallText}
      {...(isRenewal ? labels?.retention : labels?.postpaid)}
    />
  );
}
