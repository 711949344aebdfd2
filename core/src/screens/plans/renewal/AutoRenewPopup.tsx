import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { iconMapping } from '@/components/icons/iconMapping';
import { Dialog } from '@/components/modal/Dialog';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';

interface AutoRenewPopupProps {
  isVisible: boolean;
  headingText?: string;
  subTitle?: string;
  showButtonText?: string;
  onClose(): void;
}

/** Says why the renewal of a plan can't be changed now. */
export function AutoRenewPopup({
  isVisible,
  headingText,
  subTitle,
  showButtonText,
  onClose,
}: AutoRenewPopupProps) {
  const { t } = useTranslation();
  return (
    <Dialog
      isVisible={isVisible}
      title={headingText}
      onClose={onClose}
      ignoresBackdrop
      titleTestID={TEST_IDS.AUTORENEWPOPUP_LABEL_HEADING}
      closeTestID={`${TEST_IDS.AUTORENEW_LABEL_TITLE}-${TEST_IDS.ICON_CLOSE_BLACK}`}
      icon={
        <View testID={TEST_IDS.AUTORENEWPOPUP_LABEL_ERROR}>
          <View testID={`${TEST_IDS.AUTORENEW_LABEL_TITLE}-${TEST_IDS.ICON_TRIANGLE_ERROR_RED}`}>
            {iconMapping.iconTriangleErrorRed}
          </View>
        </View>
      }
      buttons={
        <Button capitalize clickEvent={CLICK_EVENTS.AUTORENEW_CONFIRM} onPress={onClose}>
          {showButtonText || t('close')}
        </Button>
      }
    >
      <Body testID={TEST_IDS.AUTORENEWPOPUP_LABEL_DESC} style={{ textAlign: 'center' }}>
        {subTitle}
      </Body>
    </Dialog>
  );
}
