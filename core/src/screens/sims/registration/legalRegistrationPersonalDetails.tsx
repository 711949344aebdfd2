import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { EXTRA_HEIGHT_ON_SCROLL } from '@/common/constants/measures';
import { useLater } from '@/common/hooks/timers';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Screen } from '@/components/layout/Screen';
import type { Navigation, ScreenProps } from '@/navigation/moveTo';
import { useLoginFirst } from '@/state/user/useLoginFirst';
import { PersonalDetailsFormFR } from './PersonalDetailsFormFR';
import { useLegalRegistration } from './useLegalRegistration';

const UNTIL_KEYBOARD_GONE = 300;

const scrollProps = { showsVerticalScrollIndicator: false, bottomOffset: EXTRA_HEIGHT_ON_SCROLL / 2 };

/** Registers the selected number's SIM to its holder, as French law asks. Guests, whose menu has it too, log in first. */
function LegalRegistrationScreen({ navigation }: ScreenProps<'legalRegistrationPersonalDetails'>) {
  return useLoginFirst(navigation) ? <Registration navigation={navigation} /> : null;
}

function Registration({ navigation }: { navigation: Navigation }) {
  const registration = useLegalRegistration(navigation);
  const { page, labelData, messages, isAllowed, isSending } = registration;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { later } = useLater();
  const scrollToEnd = () => later(UNTIL_KEYBOARD_GONE, () => scroll.current?.scrollToEnd({ animated: true }));

  return (
    <Screen
      title={isAllowed && page.data ? labelData?.legalRegistrationLabel : ''}
      header={{ showActionIcons: true }}
      page={page}
      isBusy={isSending}
      ground="tinted"
      scrollRef={scroll}
      scrollProps={scrollProps}
    >
      {!isAllowed && (
        <SuccessCard
          title={messages?.errorAlreadyActivatedMessage}
          description={messages?.errorAlreadyActivatedBody}
          showNavigationButton
          navigationButtonTitle={messages?.dashboardButtonLabel}
          onPressNavigationButton={registration.goToDashboard}
        />
      )}
      {isAllowed && labelData && (
        <PersonalDetailsFormFR
          labelData={labelData}
          onSelectedAddressChanged={registration.setAddress}
          onContinuePress={registration.register}
          handleScrollToEnd={scrollToEnd}
          keyboardAwareRef={scroll}
          isSending={isSending}
        />
      )}
    </Screen>
  );
}

export { LegalRegistrationScreen as legalRegistrationPersonalDetails };
