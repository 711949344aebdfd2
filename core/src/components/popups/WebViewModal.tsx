import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useConsentScript } from '@/common/consent/useConsentScript';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { isAndroid } from '@/common/screen/platform';
import { WebBox } from '@/components/browser/WebBox';
import { CrossSVG } from '@/components/icons/signs';
import { BrokenBox } from '@/components/layout/BrokenBox';
import { AppLoader } from '@/components/modal/AppLoader';
import { Modal } from '@/components/modal/Modal';
import { PdfPage } from '@/platform/files/PdfPage';
import { Theme } from '@/theme/palette';
import { CloseControl } from './CloseControl';

interface WebViewModalProps {
  /** The address of the page. */
  uri?: string;
  /** Followed whenever it changes. */
  defaultVisible?: boolean;
  onPressClose?(): void;
  /** Tells the page what the customer agreed to, so that it doesn't ask again. */
  hideCookieConsent?: boolean;
}

/** A web page in a window over the screen. */
export function WebViewModal({
  uri,
  defaultVisible = false,
  onPressClose,
  hideCookieConsent = true,
}: WebViewModalProps) {
  const { t } = useTranslation();
  const [isVisible, setVisible] = useFollowedState(defaultVisible);
  const close = () => {
    setVisible(false);
    onPressClose?.();
  };
  return (
    <Modal name={t('webPage')} isVisible={isVisible} onClose={close} backdropOpacity={0} style={styles.whole}>
      <View style={styles.backdrop}>
        <View style={styles.window}>
          <View style={styles.header}>
            <CloseControl onPress={close}>
              <CrossSVG color={monochromeColors.grey0} width={16} height={16} />
            </CloseControl>
          </View>
          <PageOrDocument address={uri} hideCookieConsent={hideCookieConsent} />
        </View>
      </View>
    </Modal>
  );
}

/** Android's web views draw no PDF. */
function PageOrDocument({ address, hideCookieConsent }: { address?: string; hideCookieConsent: boolean }) {
  const consentScript = useConsentScript(hideCookieConsent);
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return <BrokenBox onTryAgain={() => setFailed(false)} />;
  if (address && isAndroid() && /\.pdf/i.test(address)) {
    return <PdfPage address={address} onError={() => setFailed(true)} />;
  }
  if (consentScript === undefined) return <AppLoader />;
  return <WebBox address={address} script={consentScript} loading={<AppLoader />} />;
}

const { monochromeColors } = Theme;

const styles = StyleSheet.create({
  whole: { margin: 0 },
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: 16,
    backgroundColor: monochromeColors.modalBgShadow,
  },
  window: {
    height: '70%',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: monochromeColors.white,
    boxShadow: '0 2px 8px rgba(0,0,0,0.25)',
  },
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: monochromeColors.grey3,
  },
});
