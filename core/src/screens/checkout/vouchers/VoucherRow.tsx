import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { Touchable } from '@/components/buttons/Touchable';
import { AddSvg } from '@/components/icons/controls';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useLineTexts } from '../lines/lineTexts';
import { addVoucherStyles as styles } from './addVoucherStyles';
import { VoucherEntry } from './VoucherEntry';

export interface VoucherProps {
  /** What the cart carries; absent or empty for none. */
  appliedVoucher?: string | null;
  /** An order that costs nothing takes no voucher. */
  grandTotalAmount?: number;
  /** With the code as it was typed. */
  onVoucherApplied(code: string): void;
  onRemoveVoucher?(): void;
  container?: StyleProp<ViewStyle>;
}

interface VoucherRowProps extends VoucherProps {
  /** Lays out an applied voucher, around the control that removes it. */
  drawApplied(remove: ReactNode): ReactNode;
}

/** Offers to enter a code, takes it, and shows the voucher once the caller has applied it. */
export function VoucherRow({
  appliedVoucher,
  grandTotalAmount = 0,
  onVoucherApplied,
  onRemoveVoucher,
  container,
  drawApplied,
}: VoucherRowProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const texts = useLineTexts();
  const [isOpen, setOpen] = useState(false);
  const [code, setCode] = useState('');

  const apply = () => {
    setOpen(false);
    if (code && grandTotalAmount > 0) onVoucherApplied(code);
    else
      showToast(texts.voucherCodeInvalidMessage, undefined, ERROR_TYPES.USER_ERROR, ERROR_TYPES.EMPTY_CODE);
  };
  const remove = () => {
    setCode('');
    onRemoveVoucher?.();
  };

  if (isOpen) {
    return (
      <VoucherEntry
        code={code}
        onChangeCode={setCode}
        onApply={apply}
        label={texts.enterVoucherCodeLabel}
        applyLabel={texts.applyVoucherLabel}
        autoFocus
        style={container}
      />
    );
  }
  if (appliedVoucher) {
    return (
      <View style={[styles.strip, container]}>
        {drawApplied(
          <Touchable aria-label={t('removeVoucher')} testID={TEST_IDS.CLOSE_ICON} onPress={remove}>
            {iconMapping.iconCloseBlack}
          </Touchable>,
        )}
      </View>
    );
  }
  return (
    <Touchable testID={TEST_IDS.ADD_ICON} onPress={() => setOpen(true)} style={[styles.strip, container]}>
      <VoucherTitle>{texts.addVoucherCodeLabel}</VoucherTitle>
      <AddSvg color={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight })} />
    </Touchable>
  );
}

export const VoucherTitle = ({ children }: { children: ReactNode }) => (
  <Body bold tone="strong" testID={TEST_IDS.ADDVOUCHER_TEXT_TITLE} style={styles.title}>
    {children}
  </Body>
);
