import { useIsFocused } from '@react-navigation/native';
import { moveTo } from '@/navigation/moveTo';
import { TabMapping } from '@/navigation/routes';
import { ActivateSimModal } from '@/screens/sims/attach/ActivateSimModal';
import { AttachSimModal } from '@/screens/sims/attach/AttachSimModal';
import { openActivation, sendVerifyMobileReq } from '../actions/attachNumber';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** Asks for the number that the account is to hold. */
export function AttachNumber() {
  const model = useDashboardModel();
  const { set, navigation } = model;
  const { error, texts, switcher } = useDashboard(({ attachSimError, blocks }) => ({
    error: attachSimError,
    texts: blocks.attachSim?.attachSimModal,
    switcher: blocks.simSwitch,
  }));
  // The page that checks a number asks the same, and the pop-up would lie over it.
  if (!useIsFocused()) return null;
  return (
    <AttachSimModal
      showErrorText={error}
      resetError={() => set({ attachSimError: '' })}
      aemContent={texts}
      aemSimSwitch={switcher}
      onPressContinue={(number) => sendVerifyMobileReq(model, number)}
      onPressCancel={() => set({ attachSimVisible: false, attachSimError: '' })}
      onPressBrowseContinue={() => {
        set({ attachSimVisible: false });
        moveTo(navigation, 'navigate', TabMapping.HomeScreen);
      }}
    />
  );
}

/** The number's SIM has to be activated before a code can reach it. */
export function ActivateNumber() {
  const model = useDashboardModel();
  const { set } = model;
  const { number, texts } = useDashboard(({ attachSimNumber, blocks }) => ({
    number: attachSimNumber,
    texts: blocks.attachSim?.activateSimModal,
  }));
  return (
    <ActivateSimModal
      mobileNumber={number}
      aemContent={texts}
      onPressEdit={() => set({ attachSimVisible: true, activateSimVisible: false })}
      onPressCancel={() => set({ activateSimVisible: false })}
      onPressActivate={(link) => openActivation(model, link)}
    />
  );
}
