import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ContractInfoError } from '@/common/enums/errors';
import { ContractInfo } from '@/common/enums/journeys';
import { tellFailure } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import type { Navigation } from '@/navigation/moveTo';
import {
  getContractEndingDateIdle,
  getContractEndingDateRequest,
  sendSMSOTPIdle,
  sendSMSOTPRequest,
} from '@/state/apiMinor';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { verifyByCode } from '@/state/user/verifyByCode';

interface ContractEndInput {
  /** The selected number. */
  msisdn?: string;
  navigation: Navigation;
  /** The contract block of the page, with the texts of the screen that asks for a code. */
  aemContent?: object;
  setShowTab(isOpen: boolean): void;
  /** A one-time code of this journey was verified. */
  contractInfoOTPVerified?: boolean;
  showLoading(isLoading: boolean): void;
}

const { flow } = ContractInfo;
const isAnswered = ({ status }: RequestRecord) => status === 'success' || status === 'failure';

/**
 * Asks when the contract of a number can end. Who may not know it yet proves by a code that the number is theirs,
 * and is asked for again.
 *
 * Several cards may wait for one answer, each on its own screen: all take it, and the one in front acts on it.
 */
export function useContractEnd(input: ContractEndInput) {
  const { msisdn, navigation, aemContent, setShowTab, contractInfoOTPVerified, showLoading } = input;
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  const ending = useSelector(({ apiMinor }: RootState) => apiMinor.contractEndingDate);
  const code = useSelector(({ apiMinor }: RootState) => apiMinor.smsOTP);
  /** What the back end last said, which may be that there is no date. */
  const [answer, setAnswer] = useState<{ msisdn: string; endingDate?: string | null }>();

  /** A page may ask as it opens; a code is sent only to a customer who asked. */
  const wasAsked = useRef(false);

  const ask = () => {
    if (!msisdn) return;
    wasAsked.current = true;
    showLoading(true);
    dispatch(getContractEndingDateRequest({ msisdn }));
  };

  useEffect(() => {
    if (contractInfoOTPVerified) ask();
  }, [contractInfoOTPVerified]);

  /** What another screen has asked for opens no card here, or it would stand open when the customer comes back. */
  const open = () => {
    if (wasAsked.current || isFocused()) setShowTab(true);
  };

  const handleFailure = (number: string) => {
    const isInFront = isFocused();
    if (ending.code === ContractInfoError.contract_termination_eligibility_error) open();
    else if (ending.code === ContractInfoError.too_many_requests) {
      // A page that asked as it opened leaves the card as it is, with the way to end the contract.
      if (!isInFront || !wasAsked.current) return;
      setShowTab(false);
      showLoading(true);
      dispatch(sendSMSOTPRequest({ msisdn: number, flow }));
    } else if (isInFront) tellFailure(ending);
  };

  useEffect(() => {
    if (!isAnswered(ending)) return;
    showLoading(false);
    // The customer may look at another number by now.
    if (msisdn && ending.payload.msisdn === msisdn) {
      const isKnown = ending.status === 'success';
      setAnswer({ msisdn, endingDate: isKnown ? ending.data.getContractEndingDate?.endingDate : null });
      if (isKnown) open();
      else handleFailure(msisdn);
    }
    wasAsked.current = false;
    dispatch(getContractEndingDateIdle());
  }, [ending.status]);

  useEffect(() => {
    if (!isAnswered(code) || code.payload.flow !== flow) return;
    showLoading(false);
    if (isFocused()) {
      if (code.status === 'failure') tellFailure(code);
      else {
        verifyByCode(navigation, {
          fromDashboardScreen: true,
          flow,
          aemContractContent: aemContent,
        });
      }
    }
    dispatch(sendSMSOTPIdle());
  }, [code.status]);

  return { ask, answer: answer?.msisdn === msisdn ? answer : undefined };
}
