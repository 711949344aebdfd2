import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RowMenu } from '@/components/dropdowns/RowMenu';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { MethodsContent } from './methodsContent';
import { paymentCardStyles as styles, usePaymentCard } from './paymentCardStyles';

interface PayPalSavedInfoCardProps {
  /** The account's e-mail address. */
  nameText?: string;
  onPressViewDetails?(): void;
  aemContent?: MethodsContent;
  showMoreMenu?: boolean;
  openMenuByDefault?: boolean;
  hideDefaultMenu?: boolean;
  onPressSetDefault?(): void;
  shouldDelete?: boolean;
  onPressDelete?(): void;
  style?: StyleProp<ViewStyle>;
}

/** Later than the menus of the cards, which go first. */
const MENU_OPENS_AFTER = 1000;
const ID = 'paypal-saved-card-';

/** A saved PayPal account that isn't the default. */
export function PayPalSavedInfoCard(props: PayPalSavedInfoCardProps) {
  const { nameText = '', shouldDelete = true, aemContent, onPressViewDetails } = props;
  const { t } = useTranslation();
  return (
    <View style={[usePaymentCard(), props.style]}>
      <View style={styles.line}>
        <View testID={TEST_IDS.PAY_PAL_ICON} style={styles.wide}>
          {iconMapping.paypal}
        </View>
        {props.showMoreMenu && (
          <RowMenu
            subject="PayPal"
            icon={iconMapping.iconMoreOptionBlack}
            testID={ID + TEST_IDS.ICON_MORE_OPTION_BLACK}
            opensAfter={props.openMenuByDefault && MENU_OPENS_AFTER}
            entries={[
              !props.hideDefaultMenu && {
                label: aemContent?.setDefaultLabel || t('defaultPayment'),
                tone: 'link',
                testID: TEST_IDS.PAYMENTMETHOD_PAYPAL_LABEL_DEFAULT + nameText,
                onPress: props.onPressSetDefault,
              },
              shouldDelete && {
                label: aemContent?.deleteLabel || t('removePaymentMethodBtn'),
                icon: <View testID={ID + TEST_IDS.DELETE_ICON}>{iconMapping.Delete}</View>,
                testID: TEST_IDS.PAYMENTMETHOD_PAYPAL_LABEL_DELETE + nameText,
                onPress: props.onPressDelete,
              },
            ]}
          />
        )}
      </View>
      {nameText ? (
        <Body
          size="small"
          tone="strong"
          role={onPressViewDetails && 'button'}
          onPress={onPressViewDetails}
          testID={TEST_IDS.PAYPALSAVEDINFO_LABEL_NAME + nameText}
        >
          {nameText}
        </Body>
      ) : null}
    </View>
  );
}
