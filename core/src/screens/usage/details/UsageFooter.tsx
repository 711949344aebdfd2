import { useTranslation } from 'react-i18next';
import { useTargetingConsent } from '@/common/consent/useTargetingConsent';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { DownloadSvg } from '@/components/icons/controls';
import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useTheme } from '@/theme/ThemeProvider';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { looks, styles } from '../usageStyles';

const linkColor = { color: looks.link.color, old: Theme.primaryColors.tuvoraChambray };

interface UsageFooterProps {
  /** The usage block of the page. */
  aemContent?: Dynamic;
  isBesideChart: boolean;
  /** Whether more rows show here, or on another page. */
  addsRows: boolean;
  /** Under the list of all kinds, whose button is a frame and whose link is underlined. */
  isPaged?: boolean;
  /* Without one of these, what calls it is left out. */
  onShowMore?(): void;
  onPressFeedback?(): void;
  onDownload?(): void;
  hasFilter: boolean;
}

/** What customers can do with their usage: say what they think of it, see more, take it with them. */
export function UsageFooter({
  aemContent,
  isBesideChart,
  addsRows,
  isPaged = false,
  onShowMore,
  onPressFeedback,
  onDownload,
  hasFilter,
}: UsageFooterProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { usageDetailsTabView: refreshed } = useTheme().components;
  const mayAsk = useTargetingConsent();
  const { surveyMonkeyTriggerLabel, ctaLoadMoreLabel, ctaSeeMoreCallsLabel } = aemContent ?? {};
  const { downloadUsageHistoryLabel, downloadUsageHistoryLabelAfterFilter } = aemContent ?? {};
  return (
    <>
      {surveyMonkeyTriggerLabel && mayAsk && onPressFeedback ? (
        <TextIconButton
          accessibilityID={TEST_IDS.SURVEY_MONKEY_TRIGGER_USAGE_HISTORY}
          onPress={onPressFeedback}
          style={styles.link}
          textStyle={isBesideChart ? refreshed.surveyMonkeyFeedback : styles.survey}
        >
          {surveyMonkeyTriggerLabel}
        </TextIconButton>
      ) : null}
      {onShowMore && (
        <Button
          capitalize
          transparent={isPaged}
          outline={isPaged || isBesideChart || reskin(ReskinTypes.isGBReskinEnabled)}
          clickEvent={CLICK_EVENTS.LOAD_MORE_BILLS}
          accessibilityID={
            addsRows
              ? TEST_IDS.DASHBOARD_USAGEDETAIL_BUTTON_LOADMORE
              : TEST_IDS.DASHBOARD_USAGEDETAIL_BUTTON_SHOWMORE
          }
          onPress={onShowMore}
          style={styles.button}
          reskinViewStyle={isBesideChart && refreshed.buttonStyle}
          reskinTextStyle={isBesideChart && refreshed.buttonTextStyle}
        >
          {addsRows ? ctaLoadMoreLabel || t('loadMore') : ctaSeeMoreCallsLabel}
        </Button>
      )}
      {downloadUsageHistoryLabel && onDownload ? (
        <TextIconButton
          onPress={onDownload}
          renderLeftIcon={
            <DownloadSvg
              stroke={
                isBesideChart
                  ? refreshed.textDownloadHistoryStyle.color
                  : reskin(ReskinTypes.color, linkColor)
              }
              width={22}
              height={22}
            />
          }
          style={isBesideChart ? refreshed.mainVieweDownloadHistoryStyle : styles.link}
          textStyle={
            isBesideChart
              ? refreshed.textDownloadHistoryStyle
              : [styles.linkText, reskin(ReskinTypes.font, looks.link), isPaged && styles.underlined]
          }
        >
          {(hasFilter && downloadUsageHistoryLabelAfterFilter) || downloadUsageHistoryLabel}
        </TextIconButton>
      ) : null}
    </>
  );
}
