import type { ReactNode } from 'react';
import { View } from 'react-native';
import { formatMonthYear, isDateExpired } from '@/common/dates/cardExpiry';
import { PaymentType } from '@/common/enums/payments';
import { RowMenu } from '@/components/dropdowns/RowMenu';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { namedIcon } from '../sheet/methodIcons';
import { icons } from './icons';
import type { MethodsContent } from './methodsContent';
import { paymentCardStyles as styles } from './paymentCardStyles';

export interface CreditCardButtonProps {
  /** The brand of a card, or the type of another method. */
  cardType?: string;
  nameText?: string;
  /** "3/2029" */
  expiryText?: string;
  /** Already masked, or an IBAN. */
  cardNumberText?: string;
  isDefault?: boolean;
  aemContent?: MethodsContent;

  /** Gives a bank account its compact design, with `cardLabel` as its title. */
  isNewDesignEnabled?: boolean;
  cardLabel?: string;
  /** Gives a card its compact design. */
  isPrepaidNewDesignEnabled?: boolean;

  moreMenu?: boolean;
  openMenuByDefault?: boolean;
  /* The entry that makes it the default. */
  hideDefaultMenu?: boolean;
  defaultLabel?: string;
  onPressSetDefault?(): void;
  /* The entry that removes it. */
  shouldDelete?: boolean;
  deleteLabel?: string;
  showDeleteIcon?: boolean;
  onPressDelete?(): void;
}

/** A row's inputs, with the texts that it is always given. */
export type Row = CreditCardButtonProps & Record<'cardType' | 'nameText' | 'cardNumberText', string>;

const MENU_OPENS_AFTER = 500;

export const hasNumber = ({ cardNumberText }: Row) => cardNumberText !== '' && cardNumberText !== 'null';

export function MethodMenu(row: Row) {
  const { isDefault, nameText, cardType, showDeleteIcon = true } = row;
  if (!row.moreMenu) return null;
  return (
    <RowMenu
      subject={hasNumber(row) ? row.cardNumberText.slice(-4) : nameText}
      icon={iconMapping.iconMoreOptionBlack}
      testID={TEST_IDS.ICON_MORE_OPTION_BLACK}
      opensAfter={row.openMenuByDefault && MENU_OPENS_AFTER}
      width={isDefault && !showDeleteIcon ? '50%' : '40%'}
      entries={[
        !isDefault &&
          !row.hideDefaultMenu && {
            label: row.defaultLabel,
            tone: row.isNewDesignEnabled ? 'strong' : 'link',
            testID: TEST_IDS.CREDITCARDBUTTON_LABEL_DEFAULT + nameText + cardType,
            onPress: row.onPressSetDefault,
          },
        row.shouldDelete && {
          label: row.deleteLabel,
          icon: showDeleteIcon && <View testID={TEST_IDS.DELETE_ICON}>{iconMapping.Delete}</View>,
          testID: TEST_IDS.CREDITCARDBUTTON_LABEL_DELETE + nameText + cardType,
          onPress: row.onPressDelete,
        },
      ]}
    />
  );
}

export function DefaultLabel({ isDefault, aemContent }: Row) {
  const reskin = useReskinStyle();
  if (!isDefault || !aemContent?.defaultLabel) return null;
  return (
    <View
      style={[
        styles.defaultLabel,
        reskin(ReskinTypes.bg, { color: SemanticColors.bgSuccessSubtle }),
        reskin(ReskinTypes.border, { color: SemanticColors.borderSuccess }),
      ]}
    >
      <Body bold size="tiny" tone="brand" testID={TEST_IDS.CREDITCARDBUTTON_LABEL_DEFAULT}>
        {aemContent.defaultLabel}
      </Body>
    </View>
  );
}

export function NumberText({ row, children }: { row: Row; children: string }) {
  return (
    <Body
      tone="strong"
      testID={TEST_IDS.CREDITCARDBUTTON_LABEL_CARDNUMBER + row.nameText + row.cardType}
      style={styles.shrinks}
    >
      {children}
    </Body>
  );
}

export function NameText({ nameText }: Row) {
  return (
    <Body
      size="small"
      tone="strong"
      testID={TEST_IDS.CREDITCARDBUTTON_LABEL_NAME + nameText}
      style={styles.shrinks}
    >
      {nameText}
    </Body>
  );
}

/** The mark that a row begins with. */
export function LeadMark({ cardType, children }: { cardType: string; children: ReactNode }) {
  return <View testID={`${TEST_IDS.CREDITCARDBUTTON_LABEL_DEFAULT}${cardType}Icon`}>{children}</View>;
}

/** The number; a method without one goes by its mark and its owner. */
export function NumberOrOwner(row: Row) {
  const { cardType } = row;
  if (hasNumber(row)) return <NumberText row={row}>{row.cardNumberText}</NumberText>;
  return (
    <>
      <LeadMark cardType={cardType}>
        {cardType === PaymentType.KLARNA_PAYNOW ? icons(30, 46)[cardType] : namedIcon(cardType)}
      </LeadMark>
      <NameText {...row} />
    </>
  );
}

/** Goes with a number. */
export function BrandOfNumber({ cardType, cardNumberText }: Row) {
  const ofTable = icons(30, 30)[cardType];
  const mark = ofTable ?? namedIcon(cardType);
  if (!cardNumberText || !mark) return null;
  return <View testID={ofTable ? TEST_IDS.CUSTOM_CREDIT_CARD_ICON : `${cardType}Icon`}>{mark}</View>;
}

interface RenderExpiryDateProps {
  expiryText?: string;
  expiryLabel?: string;
  /** Without it a past date isn't marked. */
  expiredLabel?: string;
  isApplePay?: boolean;
  nameText?: string;
  /** Small, and in brackets. */
  isNewDesign?: boolean;
}

export function RenderExpiryDate(props: RenderExpiryDateProps) {
  const { expiryText = '', expiryLabel = '', expiredLabel, nameText = '', isNewDesign = false } = props;
  if (!expiryText || props.isApplePay) return null;
  const isExpired = Boolean(expiredLabel) && isDateExpired(expiryText);
  const label = isExpired ? expiredLabel : expiryLabel;
  return (
    <Body
      size={isNewDesign ? 'tiny' : 'small'}
      tone={isExpired ? 'error' : 'muted'}
      testID={TEST_IDS.CREDITCARDBUTTON_LABEL_EXPIRY + nameText}
    >
      {isNewDesign ? `(${label} ${formatMonthYear(expiryText)})` : `${label} ${expiryText}`}
    </Body>
  );
}
