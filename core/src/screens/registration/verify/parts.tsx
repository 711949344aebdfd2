import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { GB } from '@/common/constants/countries';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { removeUnwantedLinesAndTagsHtml } from '@/common/html/clean';
import { getLinkClickEventName } from '@/common/html/pressLink';
import { customRenderHTMLStyle } from '@/common/html/rendererSettings';
import { openExternal, toContentUrl } from '@/common/links/url';
import { i18n } from '@/common/locales/i18n';
import { testIDForContainer } from '@/common/screen/testIds';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { TextLink } from '@/components/buttons/TextLink';
import { ClosableMessageCard } from '@/components/cards/ClosableMessageCard';
import { MessageCard } from '@/components/cards/MessageCard';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { iconMapping } from '@/components/icons/iconMapping';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { useConfigJs } from '@/content/configJs';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { Theme } from '@/theme/palette';
import { LimitCard } from '../LimitCard';
import type { CongratulationTexts, VerifyTexts } from './useVerifyContent';
import type { Notice, VerifyState } from './verifyState';

interface NoticesProps {
  state: VerifyState;
  texts: VerifyTexts;
  country?: string;
  onClose(notice: Notice): void;
}

/** What became of the last request. */
export function Notices({ state: { sentTo, limit, card }, texts, country, onClose }: NoticesProps) {
  const sent = texts.successMessages?.otpSentSuccessfullyMsg ?? '';
  return (
    <>
      {sentTo !== undefined && (
        <ClosableMessageCard
          messageText={`${sent} ${validateCountryCode(sentTo, country)}`}
          onPressClose={() => onClose('sentTo')}
          style={styles.notice}
        />
      )}
      {limit && <LimitCard errorType={limit.code} onClose={() => onClose('limit')} />}
      {card && (
        <MessageCard
          {...card}
          showRightIcon={false}
          onHideMessageCardCallback={() => onClose('card')}
          style={styles.card}
        />
      )}
    </>
  );
}

async function openLink(event: unknown, link: string) {
  if (!link) return;
  LogsManager.getInstance().logLinkClick(getLinkClickEventName(event), link.replace('about:///', ''));
  const address = toContentUrl(link);
  if (address && (await openExternal(address))) return;
  showToast(i18n.t('somethingWentWrong'), undefined, ERROR_TYPES.USER_ERROR, ERROR_TYPES.LINK_ERROR);
}

const links = { a: { onPress: openLink } };

/** A text of the content, whose links open outside the app. */
export const Note = ({ html }: { html: string }) => (
  <AppHtmlRenderer
    isFlush
    source={{ html }}
    customHTMLElementModels={customRenderHTMLStyle}
    renderersProps={links}
  />
);

/** Why a number is asked for, and the way out of the account for whoever has none. */
export function LogoutBlock({ texts, onLogOut }: { texts: VerifyTexts; onLogOut(): void }) {
  const { t } = useTranslation();
  const info = useConfigJs((config) => config.attachSim?.simAttachInfo);
  return (
    <>
      {info && removeUnwantedLinesAndTagsHtml(info) ? (
        <>
          <View style={styles.info}>
            <View {...testIDForContainer(TEST_IDS.INFO_ICON_BLUE)}>{iconMapping.infoIconBlue}</View>
            <View style={styles.fill}>
              <Note html={info} />
            </View>
          </View>
          <View style={styles.bridge}>
            <View style={styles.line} />
            <Body size="small" tone="muted">
              {texts.frmFields?.bridgeLabel || t('or')}
            </Body>
            <View style={styles.line} />
          </View>
        </>
      ) : null}
      <TextLink clickEvent={ScreenMap.UserLogin} onPress={onLogOut} style={styles.centred}>
        {texts.frmFields?.logoutCTALabel || t('logOut')}
      </TextLink>
    </>
  );
}

interface CongratulationProps {
  isVisible: boolean;
  texts: CongratulationTexts;
  number: string;
  onClose(): void;
  onDismiss(): void;
}

export function Congratulation({ texts, number, ...popup }: CongratulationProps) {
  const { t } = useTranslation();
  const title = texts.congratulationHeader || t('congratulations');
  return (
    <PlanPopup content isHeld name={title} {...popup}>
      <SuccessCard
        title={Config.countryCode === GB ? undefined : title}
        description={
          getDynamicValues(texts.congratulationMessage, [number]) || t('numberAttached', { number })
        }
        onPressClose={popup.onClose}
      />
    </PlanPopup>
  );
}

const { grey4: pale } = Theme.monochromeColors;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: { paddingHorizontal: 16, paddingVertical: 14 },
  card: { marginHorizontal: 0, marginTop: 0 },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: pale,
  },
  bridge: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  line: { flex: 1, height: 1, backgroundColor: pale },
  centred: { alignSelf: 'center' },
});
