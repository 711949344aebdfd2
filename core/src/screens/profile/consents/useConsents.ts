import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { DE } from '@/common/constants/countries';
import { ERROR_TYPES } from '@/common/enums/errors';
import { PostpaidSimStatus } from '@/common/enums/users';
import { tellFailure } from '@/common/errors/toasts';
import { useLater } from '@/common/hooks/timers';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { activationSnapshot } from '@/common/store/dashboard';
import { updateMarketPreferencesRequest } from '@/state/apiUser';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useSubmit } from '@/state/requests/useSubmit';
import { useCustomer } from '@/state/user/useCustomer';
import { useBusy, useProfile } from '../page/ProfileContext';
import { getConsents } from '../page/personalDetails';
import { type ConsentContent, consentGroups } from './consentLayout';
import { type Consents, missesBenefits, toPreferences } from './consentRules';

/** Milliseconds until the personal details tell of a change that was saved. */
const UNTIL_STORED = 1000;

/** The consents of the account or of one of its contracts: what is ticked, and saving it. */
export function useConsents() {
  const profile = useProfile<ConsentContent>();
  const { profileContent, profileRecord, isPostpaidMultiMsisdnEnabled, setOpenSection } = profile;
  const { postpaidMultiMsisdnData, getPostpaidContractStatus } = usePostpaidMultiMsisdn();
  const phone = useCustomer(({ number }) => number);
  const activationDate = useSelector(activationSnapshot)?.activationDate;
  const { later } = useLater();
  const [chosenMsisdn, setChosenMsisdn] = useFollowedState(phone);
  const [changes, setChanges] = useState<Consents>();
  const [buttonsEnabled, setButtonsEnabled] = useState(false);
  const [isSettling, setSettling] = useState(false);
  const [popUp, setPopUp] = useState<'moreBenefits' | 'dunning'>();

  const isOpen = profile.openSection === 'consents';
  const selectedMsisdn = isPostpaidMultiMsisdnEnabled ? chosenMsisdn : undefined;
  const stored = getConsents(profileRecord, selectedMsisdn) ?? {};
  const consents = { ...stored, ...changes };

  // What wasn't saved is for one number and one opening of the section.
  const subject = isOpen && `number ${selectedMsisdn}`;
  const [lastSubject, setLastSubject] = useState(subject);
  if (subject !== lastSubject) {
    setLastSubject(subject);
    setChanges(undefined);
    setButtonsEnabled(false);
  }

  const finish = () => {
    setSettling(false);
    setOpenSection();
    profile.callGetConsentsApi();
    const { settingsUpdatedLabel, consentUpdatedLabel } = profileContent;
    profile.showSuccess(settingsUpdatedLabel || consentUpdatedLabel || 'Consents Successfully Updated');
  };
  const { submit, isSending } = useSubmit(updateMarketPreferencesRequest, {
    onSuccess({ data }) {
      const { status, exceptionDetails } = data?.updateMarketingPrefrences ?? {};
      if (status === 'Updated') {
        setSettling(true);
        later(UNTIL_STORED, finish);
      } else if (exceptionDetails !== '') {
        tellFailure({ message: exceptionDetails ?? '', code: ERROR_TYPES.UPDATE_MARKET_PREF_ERROR });
      }
    },
    onFailure: tellFailure,
  });
  useBusy(isSending || isSettling);

  const toggleSection = () => {
    setPopUp(undefined);
    setOpenSection(isOpen ? undefined : 'consents');
    profile.callGetConsentsApi();
  };

  return {
    groups: consentGroups(Config.countryCode, profileContent, consents),
    numbers: postpaidMultiMsisdnData,
    selectedMsisdn,
    selectNumber: setChosenMsisdn,
    buttonsEnabled,
    popUp,
    closePopUp: () => setPopUp(undefined),
    toggleSection,
    cancel: () => setOpenSection(),

    onTabPress() {
      const isAsked = Config.countryCode === DE && !isOpen && profileRecord;
      if (isAsked && missesBenefits(stored, profileContent.dateMarketingPreferences, activationDate)) {
        setPopUp('moreBenefits');
      } else toggleSection();
    },
    change(change: Consents) {
      setChanges((before) => ({ ...before, ...change }));
      setButtonsEnabled(true);
    },
    callApiUpdateMarketPreferences() {
      if (selectedMsisdn && getPostpaidContractStatus(selectedMsisdn) === PostpaidSimStatus.DUNNING) {
        setButtonsEnabled(false);
        setPopUp('dunning');
        return;
      }
      submit({
        marketingPrefrences: toPreferences(consents),
        msisdn: selectedMsisdn,
      });
    },
  };
}
