import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { PaymentType } from '@/common/enums/payments';
import { extractLinkFromurl } from '@/common/links/contentAddress';
import { followLink } from '@/common/slots';
import { Touchable } from '@/components/buttons/Touchable';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Modal } from '@/components/modal/Modal';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { useConfigJs } from '@/content/configJs';
import type { Navigation } from '@/navigation/moveTo';
import { ICON_KEY_SEPA_NEW, icons } from '../methods/icons';
import { Section } from '../methods/MethodSections';
import { OnwardArrow } from '../methods/PaymentsButtonCard';
import { paymentCardStyles, usePaymentCard } from '../methods/paymentCardStyles';
import type { WalletPage } from '../methods/useWallet';
import { accountLabelOf } from '../methods/wallet';
import type { AccountChange } from './useAccountChange';

const knownTypes: string[] = [PaymentType.PAYPAL, PaymentType.SEPA, PaymentType.IDEAL];

/** The kinds of account that a contract's bills can be moved to. */
export function ChangeAccountSection({
  wallet,
  content,
  onChoose,
}: WalletPage & { onChoose(type: string): void }) {
  const { t } = useTranslation();
  const card = usePaymentCard();
  if (!wallet.accountTypes) return null;
  const { title, message } = content.changeBankAccount ?? {};
  const marks = icons(30, 46);
  return (
    <>
      {message ? <OutlineInfo text={message} /> : null}
      <Section title={title || t('changeBankAccount')} testID={TEST_IDS.PAYMENTMETHODS_CHANGE_ACC_HEADER}>
        {wallet.accountTypes.map((type) => {
          const text = (knownTypes.includes(type) && accountLabelOf(type, content)) || '';
          const testID =
            TEST_IDS.PAYMENTMETHODS_CHANGE_ACC_BUTTON + (wallet.isIdealChangeMode ? '' : `_${type}`);
          return (
            <Touchable
              key={type}
              aria-label={text || type}
              testID={testID}
              onPress={() => {
                onChoose(type);
                reportPress({ text, clickId: testID });
              }}
              style={[card, paymentCardStyles.button]}
            >
              {marks[knownTypes.includes(type) ? type : ICON_KEY_SEPA_NEW]}
              <Body bold tone="brand" style={paymentCardStyles.wide}>
                {text}
              </Body>
              <OnwardArrow />
            </Touchable>
          );
        })}
      </Section>
    </>
  );
}

export function ChangeAccountModal({ texts, hasPicture, needsMandate, ...popUp }: AccountChange['question']) {
  const { t } = useTranslation();
  const picture = hasPicture && texts.image?.src;
  return (
    <ConfirmCancelPopUpModal
      {...popUp}
      paymentMethodFlow
      title={texts.title || t('changeBankAccount')}
      description={texts.description}
      hideIcon={!picture}
      icon={
        picture && <ImageSvgUri iconUri={picture} svgStyle={styles.picture} imageStyle={styles.picture} />
      }
      isCheckBox={needsMandate && Boolean(texts.checkbox?.text)}
      consentText={texts.checkbox?.text}
      confirmTitle={texts.button?.label}
      hideCancel={!texts.cancelButton?.label}
      cancelTitle={texts.cancelButton?.label}
      onCancel={popUp.onClose}
    />
  );
}

/** The account was changed too often. Only the button closes this. */
export function LimitReachedModal({
  isVisible,
  onClose,
  navigation,
}: AccountChange['limit'] & { navigation: Navigation }) {
  const texts = useConfigJs((config) => config.modals?.paymentMethodsFlow?.limitReachedModal);
  const { t } = useTranslation();
  const { afterClosing, onDismiss } = useAfterClosing();
  const title = texts?.title || t('somethingWentWrong');
  const { label, link } = texts?.buttons?.continue ?? {};
  const onPressNavigationButton = () => {
    const page = extractLinkFromurl(link);
    onClose();
    if (page) afterClosing(() => followLink(page, { navigation, appNavigationLink: page }));
  };
  return (
    <Modal name={title} isVisible={isVisible} onClose={null} onDismiss={onDismiss}>
      <SuccessCard
        hideIcon
        progressIcon
        title={title}
        htmlText={texts?.description}
        showNavigationButton
        navigationButtonTitle={label}
        onPressNavigationButton={onPressNavigationButton}
        style={styles.limit}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  picture: { width: 60, height: 60 },
  limit: { borderRadius: 16 },
});
