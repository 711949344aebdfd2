import { scale } from '@/common/screen/scale';
import { Button } from '@/components/buttons/Button';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Dialog } from '@/components/modal/Dialog';

export interface ContractSwitchContent {
  /** For the callers: without it the pop-up isn't opened. */
  enablePopup?: boolean;
  logoPath?: string;
  heading?: string;
  description?: string;
  primaryCtaClickLabel?: string;
  secondaryCtaClickLabel?: string;
}

interface ContractSwitchPopupProps {
  aemData?: ContractSwitchContent;
  showContractSwitchPopup: boolean;
  setShowContractSwitchPopup(isVisible: boolean): void;
  onPressAgree(): void;
}

/** Asks the buyer of a contract to agree to what the switch brings along, before paying. */
export function ContractSwitchPopup({
  aemData = {},
  showContractSwitchPopup,
  setShowContractSwitchPopup,
  onPressAgree,
}: ContractSwitchPopupProps) {
  const close = () => setShowContractSwitchPopup(false);
  const agree = () => {
    onPressAgree();
    close();
  };
  const logo = { width: scale(48), height: scale(48) };
  return (
    <Dialog
      isVisible={showContractSwitchPopup}
      onClose={close}
      icon={
        aemData.logoPath ? <ImageSvgUri iconUri={aemData.logoPath} svgStyle={logo} imageStyle={logo} /> : null
      }
      title={aemData.heading}
      text={aemData.description}
      buttons={
        <>
          <Button onPress={agree}>{aemData.primaryCtaClickLabel}</Button>
          <Button outline onPress={close}>
            {aemData.secondaryCtaClickLabel}
          </Button>
        </>
      }
    />
  );
}
