import { type ComponentRef, createContext, use, useEffect } from 'react';
import type { View } from 'react-native';
import type { PersonalDetails } from '@/gateway/graphql/documents/profile';
import type { ScreenProps } from '@/navigation/moveTo';
import type { ShownDetails } from './personalDetails';
import type { ProfileContent } from './profileContent';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    UserProfileScreen: {
      /** Opens that section without a code: only for a screen that has asked for one, never for a link. */
      openUsageHistory?: boolean;
      /** The number whose row is open there. */
      preExpandMsisdn?: string;
      isChangeEmail?: boolean;
    };
  }
}

export type SectionName = 'names' | 'address' | 'emailPassword' | 'consents' | 'security' | 'usageHistory';

/** What the sections of the profile share. What only one of them needs is its own. */
export interface Profile<Content = unknown> {
  navigation: ScreenProps<'UserProfileScreen'>['navigation'];
  profileContent: ProfileContent & Content;
  isPostpaidMultiMsisdnEnabled: boolean;

  /** The last answer to this page's own request. */
  profileRecord: PersonalDetails | undefined;
  personalDetails: ShownDetails;
  /** Loads the personal details again, behind the loader. */
  callGetConsentsApi(): void;

  openSection: SectionName | undefined;
  /** Closes whichever was open. Without a name, none is open then. */
  setOpenSection(section?: SectionName): void;
  /** The number that the opener of the page asked for, for as long as the usage history stays open. */
  initialExpandedMsisdn: string | undefined;
  /** Set by the security section. With each change the page looks whether its banner is due. */
  biometricEnabled: boolean;
  setBiometricEnabled(isEnabled: boolean): void;

  /** The loader covers the page. A section asks for it with `useBusy`. */
  isLoading: boolean;
  /** Shows the loader until the answered function is called. */
  holdLoader(): () => void;
  /** Shows once the loader has gone. */
  showSuccess(title?: string, description?: string, info?: string): void;
  showInfo(text: string): void;
  scrollTo(view: ComponentRef<typeof View>): void;
}

export const ProfileContext = createContext<Profile | undefined>(undefined);

/** `Content` is what the section reads of the page's block beyond `ProfileContent`. */
export function useProfile<Content = unknown>(): Profile<Content> {
  const profile = use(ProfileContext);
  if (!profile) throw new Error('A section of the profile stands outside its page.');
  return profile as Profile<Content>;
}

/** The page's loader shows for as long as this is true: `useBusy(isSending)`. */
export function useBusy(isBusy: boolean) {
  const { holdLoader } = useProfile();
  useEffect(() => (isBusy ? holdLoader() : undefined), [isBusy]);
}
