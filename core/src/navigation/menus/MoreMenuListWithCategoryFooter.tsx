import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { VersionCard } from '@/components/layout/VersionCard';
import { ConfirmCancelPopUpModal } from '@/components/popups/ConfirmCancelPopUpModal';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { floatingMenuStyles as styles } from '@/screens/shop/floatingMenuStyles';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { MenuEntry } from './menuEntries';

interface FooterProps {
  logoutLabel?: string;
  logoutNavigationLink?: string;
  appVersionLabel?: string;
  onPressItem(entry: MenuEntry): void;
}

/** Ends the menu with the way out, which may ask first, and the app's version. */
export function MoreMenuListWithCategoryFooter({
  logoutLabel,
  logoutNavigationLink,
  appVersionLabel,
  onPressItem,
}: FooterProps) {
  const question = useConfigJs((config) => config.logoutPopup);
  const [isAsking, setAsking] = useState(false);
  const stay = () => setAsking(false);
  const leave = () => {
    setAsking(false);
    onPressItem({ label: logoutLabel, appNavigationLink: logoutNavigationLink });
  };
  return (
    <View style={styles.footer}>
      {logoutLabel ? (
        <FooterLink label={logoutLabel} onPress={question?.enable ? () => setAsking(true) : leave} />
      ) : null}
      <VersionCard appVersionLabel={appVersionLabel} container={styles.version} />
      <ConfirmCancelPopUpModal
        isVisible={isAsking}
        hideIcon
        title={question?.title}
        description={question?.description}
        cancelTitle={question?.stayLoginLabel}
        confirmTitle={question?.logoutLabel}
        onCancel={stay}
        onClose={stay}
        onConfirm={leave}
      />
    </View>
  );
}

/** For those who aren't signed in. */
export function GuestFooter({ appVersionLabel, onLogIn }: { appVersionLabel?: string; onLogIn(): void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.footer}>
      <FooterLink label={t('logIn')} onPress={onLogIn} />
      <VersionCard appVersionLabel={appVersionLabel} container={styles.version} />
    </View>
  );
}

function FooterLink({ label, onPress }: { label: string; onPress(): void }) {
  const reskin = useReskinStyle();
  return (
    <Touchable testID={TEST_IDS.MOREDETAILS_BUTTON_CLOSE + label} onPress={onPress} style={styles.logout}>
      <Text style={[styles.logoutText, reskin(ReskinTypes.font, styles.reskinLogout)]}>{label}</Text>
    </Touchable>
  );
}
