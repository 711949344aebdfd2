import { HardUpdateModal } from '../banners/HardUpdateModal';
import { useDashboard } from '../model/DashboardModel';

/** This version of the app no longer works. */
export function ForcedUpdate() {
  const texts = useDashboard(({ configJs }) => configJs.appUpdateAlerts?.hardUpdate);
  return <HardUpdateModal isVisible aemContent={texts} />;
}
