import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeychain } from '@/common/storage/stored';
import { BiometricNote } from '@/components/cards/BiometricNote';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** After the offer at sign-in was taken. */
export function BiometricBanner() {
  const { set } = useDashboardModel();
  const { type } = useDashboard(({ biometricType }) => ({ type: biometricType }));
  const close = () => {
    set({ biometricBannerVisible: false });
    void inKeychain.write(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION, 'false');
  };
  return <BiometricNote type={type} onClose={close} />;
}
