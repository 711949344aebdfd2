import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { iconMapping } from '@/components/icons/iconMapping';
import { ListItemComponentV2 } from '@/components/rows/ListItemComponentV2';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export interface SelectedPlanTexts {
  selectedPlanLabel?: string;
  viewPlanAccordianLabel?: string;
  hidePlanAccordianLabel?: string;
}

interface TextBlockPromotionalBannerProps {
  title?: string;
  subTitle?: string;
  /** What shows while it is unfolded. */
  productInfo?: readonly string[];
  aemContent?: SelectedPlanTexts;
  /** Whether it is unfolded at first. */
  expanded?: boolean;
  /** Off leaves the link out, where there is nothing to unfold. */
  unfolds?: boolean;
  onPressShowHideButton?(wasExpanded: boolean): void;
  style?: StyleProp<ViewStyle>;
}

/** A dark band with a plan's name and price, which unfolds to its features. */
export function TextBlockPromotionalBanner({
  title,
  subTitle,
  productInfo,
  aemContent: texts = {},
  expanded = false,
  unfolds = true,
  onPressShowHideButton,
  style,
}: TextBlockPromotionalBannerProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const [isExpanded, setExpanded] = useState(expanded);
  const toggle = () => {
    setExpanded(!isExpanded);
    onPressShowHideButton?.(isExpanded);
  };

  return (
    <View style={[styles.panel, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrandStrong }), style]}>
      <View style={styles.row}>
        <View style={styles.plan}>
          {Boolean(texts.selectedPlanLabel) && (
            <Body testID={TEST_IDS.TEXTBLOCKPROMO_LABEL_HEADING} size="small" tone="onDark">
              {texts.selectedPlanLabel}
            </Body>
          )}
          <Body testID={TEST_IDS.TEXTBLOCKPROMO_LABEL_TITLE} bold tone="onDark">
            {title}
          </Body>
          {Boolean(subTitle) && (
            <Body testID={TEST_IDS.TEXTBLOCKPROMO_LABEL_SUBTITLE} bold tone="onDark">
              {subTitle}
            </Body>
          )}
        </View>
        {unfolds && (
          <TextIconButton
            accessibilityID={TEST_IDS.TEXTBLOCK_PROMOTIONAL_TEXTBUTTON_CLOSE}
            clickEvent={CLICK_EVENTS.PLANDETAILS_POPUP}
            capitalizeText
            size={14}
            renderLeftIcon={isExpanded ? iconMapping.CollapseIcon : iconMapping.ExpandIcon}
            onPress={toggle}
            style={styles.link}
            textStyle={styles.linkText}
          >
            {isExpanded
              ? texts.hidePlanAccordianLabel || t('hidePlanDetails')
              : texts.viewPlanAccordianLabel || t('viewPlanDetails')}
          </TextIconButton>
        )}
      </View>
      {isExpanded && Boolean(productInfo?.length) && (
        <View>
          <ListItemComponentV2 productInfo list={productInfo} icon={iconMapping.IconCircleCheckWhite} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 16,
    backgroundColor: Theme.primaryColors.darkChambray,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  // As high as with its heading, which comes with the page.
  plan: { flex: 1, minHeight: 64, justifyContent: 'flex-end' },
  link: { paddingHorizontal: 0 },
  // The accent is too dark to read on this ground; the icon carries it.
  linkText: { color: COLORS.tuvoraWhite },
});
