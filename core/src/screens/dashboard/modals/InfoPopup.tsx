import { BottomSheetModalBrf } from '@/components/kit/BottomSheetModalBrf';
import { Modal } from '@/components/modal/Modal';
import { infoTitleOf } from '@/screens/shop/popups/InfoPopupCard';
import { PopupCard } from '@/screens/shop/popups/PopupCard';
import { hideModal } from '../actions/details';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** Explains what a card is about. */
export function InfoPopup() {
  const model = useDashboardModel();
  const { texts, isVisible, isSheet } = useDashboard((view) => ({
    texts: view.infoPopupTexts,
    isVisible: view.infoPopupVisible,
    isSheet: Boolean(view.configJs.applicationConfigs?.enableBrfModal) && view.infoPopupBrf,
  }));
  const close = () => hideModal(model);
  if (isSheet) {
    return (
      <BottomSheetModalBrf
        isVisible={isVisible}
        title={texts?.infoPopupHeading || texts?.heading}
        description={texts?.infoPopupContent || texts?.content}
        isHtmlDescription
        htmlDescriptionProps={{ onAnchorPress: close }}
        onClose={close}
      />
    );
  }
  return (
    <Modal name={infoTitleOf(texts)} isVisible={isVisible} onClose={close}>
      <PopupCard ModalData={texts ?? {}} navigation={model.navigation} onPressClose={close} />
    </Modal>
  );
}
