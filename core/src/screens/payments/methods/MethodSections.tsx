import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PaymentType } from '@/common/enums/payments';
import type { SavedPaymentMethod } from '@/common/types/paymentMethods';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { InfoAlertTriangle } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import type { Navigation } from '@/navigation/moveTo';
import { Theme } from '@/theme/palette';
import { CreditCardButton } from './CreditCardButton';
import type { MethodsContent } from './methodsContent';
import { ActionDiscalimerComponent } from './notices';
import { type PaymentChoice, PaymentsButtonCard } from './PaymentsButtonCard';
import { PayPalSavedInfoCard } from './PayPalSavedInfoCard';
import type { WalletPage } from './useWallet';
import { type AddableType, accountLabelOf, brandOf, rowTextsOf } from './wallet';

type OnMethod = (method: SavedPaymentMethod) => void;

export function Section({
  title,
  testID,
  children,
}: {
  title?: string;
  testID?: string;
  children: ReactNode;
}) {
  return (
    <View style={styles.section}>
      {title ? (
        <Heading level={2} testID={testID}>
          {title}
        </Heading>
      ) : null}
      {children}
    </View>
  );
}

interface DefaultSectionProps extends WalletPage {
  navigation: Navigation;
  onDelete: OnMethod;
}

export function DefaultSection({ wallet, content, disclaimer, navigation, onDelete }: DefaultSectionProps) {
  const { t } = useTranslation();
  const { defaultMethod: method, isPostpaidWithDefault } = wallet;
  if (!method) return null;
  const pending = content.changeBankAccount?.underVerificationMessage;
  return (
    <Section
      title={content.defaultPaymentLabel || t('defaultPayment')}
      testID={TEST_IDS.PAYMENTMETHODS_DEFAULT_TITLE}
    >
      {disclaimer && <ActionDiscalimerComponent aemContent={disclaimer} navigation={navigation} />}
      {isPostpaidWithDefault && wallet.isChangePending && pending ? (
        <OutlineInfo
          text={pending}
          icon={<InfoAlertTriangle width={18} height={18} color={Theme.secondaryColors.saffron} />}
          accessibilityID={TEST_IDS.PAYMENTMETHODS_CHANGE_ACC_PENDING_DISC}
        />
      ) : null}
      <CreditCardButton
        {...rowTextsOf(method, wallet)}
        isDefault
        aemContent={content}
        isNewDesignEnabled={isPostpaidWithDefault}
        isPrepaidNewDesignEnabled={wallet.isPrepaidUser && wallet.isNewCardDesign}
        cardLabel={accountLabelOf(brandOf(method), content)}
        moreMenu={wallet.defaultHasMenu}
        shouldDelete
        deleteLabel={content.removeDefaultLabel || content.deleteLabel || t('removePaymentMethodBtn')}
        showDeleteIcon={!content.removeDefaultLabel}
        onPressDelete={() => onDelete(method)}
      />
    </Section>
  );
}

interface OtherSectionsProps extends WalletPage {
  openMenuByDefault?: boolean;
  onSetDefault: OnMethod;
  onDelete: OnMethod;
}

/** The methods that aren't the default: cards and accounts, then PayPal. */
export function OtherSections({ wallet, content, openMenuByDefault, ...on }: OtherSectionsProps) {
  const { t } = useTranslation();
  const { otherMethods, payPalMethods, defaultMethod } = wallet;
  const menuOf = (method: SavedPaymentMethod) => ({
    openMenuByDefault,
    aemContent: content,
    shouldDelete: Boolean(method.actions?.deletable),
    hideDefaultMenu: !method.actions?.setAsDefault,
    onPressSetDefault: () => on.onSetDefault(method),
    onPressDelete: () => on.onDelete(method),
  });
  return (
    <>
      {otherMethods.length > 0 && (
        <Section title={content.otherSavedPaymentMethodLabel} testID={TEST_IDS.PAYMENTMETHODS_OTHERS_TITLE}>
          {otherMethods.map((method) => (
            <CreditCardButton
              key={method.id}
              {...rowTextsOf(method, wallet)}
              {...menuOf(method)}
              isNewDesignEnabled={wallet.isPostpaidWithDefault && defaultMethod?.brand === PaymentType.SEPA}
              isPrepaidNewDesignEnabled={wallet.isPrepaidUser && wallet.isNewCardDesign}
              cardLabel={content.sepaCardLabel}
              moreMenu={wallet.hasMenu(method)}
              defaultLabel={content.setDefaultLabel || t('defaultPayment')}
              deleteLabel={content.deleteLabel || t('removePaymentMethodBtn')}
            />
          ))}
        </Section>
      )}
      {payPalMethods.length > 0 && (
        <Section title="PayPal">
          {payPalMethods.map((method) => (
            <PayPalSavedInfoCard
              key={method.id}
              {...menuOf(method)}
              nameText={method.shopperEmail?.toUpperCase()}
              showMoreMenu={!wallet.isChangePending}
            />
          ))}
        </Section>
      )}
    </>
  );
}

const addButtons = (content: MethodsContent): Record<AddableType, [PaymentChoice, title?: string]> => ({
  scheme: ['Card', content.creditOrDeditCardLabel || 'Add Payment Method'],
  paypal: ['PayPal', content.payWithPaypalLabel || 'Pay with PayPal!'],
  directEbanking: ['Sofort', content.sofortLabel],
  klarna_paynow: ['Klarna', content.klarnaLabel],
});

export function AddSection({ wallet, content, onAdd }: WalletPage & { onAdd(type: AddableType): void }) {
  const { t } = useTranslation();
  if (wallet.addableTypes.length === 0) return null;
  return (
    <Section
      title={content.paymentMethodsLabel || t('paymentMethods')}
      testID={TEST_IDS.PAYMENTMETHODS_TITLE}
    >
      {wallet.addableTypes.map((type) => {
        const [paymentType, title] = addButtons(content)[type];
        return (
          <PaymentsButtonCard
            key={type}
            paymentType={paymentType}
            customTitleText={title}
            onPress={() => onAdd(type)}
          />
        );
      })}
    </Section>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
});
