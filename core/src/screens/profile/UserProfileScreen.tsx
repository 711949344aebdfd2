import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/navigation/moveTo';
import { NoticePopUp } from './page/NoticePopUp';
import { ProfileContext } from './page/ProfileContext';
import { AccountLinks, Introduction, Survey } from './page/pageParts';
import { Sections } from './page/Sections';
import { useProfilePage } from './page/useProfilePage';
import { BiometricBanner, MissingDetails, RegistrationNotice } from './page/warnings';

/** The customer's own details and settings, in sections of which one is open at a time. */
export function UserProfileScreen(props: ScreenProps<'UserProfileScreen'>) {
  const { t } = useTranslation();
  const { profile, page, popUp, isFetching, isSending, scrollRef, bodyRef } = useProfilePage(props);
  return (
    <ProfileContext value={profile}>
      <Screen
        title={page.data?.header?.title || t('myProfile')}
        header={{ showActionIcons: true }}
        ground="tinted"
        // The page can do without the details, but nobody may press on it while they are on their way.
        page={isFetching ? { ...page, status: 'loading' } : page}
        isBusy={isSending}
        banner={<BiometricBanner />}
        scrollRef={scrollRef}
        scrollProps={{ showsVerticalScrollIndicator: false }}
      >
        <View ref={bodyRef} collapsable={false} style={styles.body}>
          <RegistrationNotice />
          <Introduction />
          <MissingDetails isFetching={isFetching} />
          <Sections />
          <AccountLinks />
        </View>
        <NoticePopUp {...popUp} />
        <Survey />
      </Screen>
    </ProfileContext>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
