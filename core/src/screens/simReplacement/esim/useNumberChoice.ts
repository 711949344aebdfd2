import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { MSISDN_SELECTION } from '@/common/constants/contentTypes';
import { ESMigrationFlow } from '@/common/enums/journeys';
import type { Failure } from '@/common/errors/failureText';
import { tellFailure } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import { fetchEsimMigrationSimSelectionRequest } from '@/content/aemOffers';
import { useConfigJs } from '@/content/configJs';
import { useContentPage } from '@/content/useContentPage';
import type { MigrationCheck } from '@/gateway/graphql/documents/porting';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { sendSMSOTPRequest, validateMsisdnForFmvnoMigrationEsimRequest } from '@/state/apiMinor';
import { getMultiMsisdnDetailsRequest } from '@/state/apiUser';
import type { RequestStatus } from '@/state/requests/requestRecords';
import { useAsk } from '@/state/requests/useAsk';
import { useSubmit } from '@/state/requests/useSubmit';
import { useCustomer } from '@/state/user/useCustomer';
import { endJourney } from '../journey/endJourney';
import { type MigrationExceptions, refusalOf, withDetails } from './migrationNumbers';

interface NumberBlock {
  title?: string;
  description?: string;
  /* For a customer with one number. */
  singleMsisdnTitle?: string;
  singleMsisdnDesc?: string;
  confirmButtonProps?: {
    text?: string;
    link?: string;
    style?: string;
    buttonBackgroundColor?: string;
    buttonBorderColor?: string;
    buttonTextColor?: string;
  };
  /** Of a number that can't move now. */
  pacErrorPopup?: {
    title?: { text?: string; icon?: string };
    /** HTML; "{0}" stands for the number. */
    description?: { text?: string };
    cta?: { text?: string; style?: string; link?: string };
  };
  exceptions?: MigrationExceptions;
}

/** Finds the numbers that may move, has the customer choose one, and sends it a code. */
export function useNumberChoice({ navigation, route }: ScreenProps<'EsimMigrationSimSelection'>) {
  const { offerUrl } = route.params ?? {};
  const page = useContentPage(fetchEsimMigrationSimSelectionRequest, { input: offerUrl });
  const block: NumberBlock = page.data?.[MSISDN_SELECTION] ?? {};
  const { numbers, needed } = useMigrationNumbers();
  const [selected, setSelected] = useState<string>();
  const [isPacErrorShown, setPacErrorShown] = useState(false);
  const isSeveral = numbers.length > 1;
  const chosen = isSeveral ? numbers.find(({ msisdn }) => msisdn === selected) : numbers[0];

  const migratedPage = useConfigJs((config) => config.fmvnoSimOrderCta?.simMigratedCtaLink);
  const refusal = refusalOf(numbers, block.exceptions, migratedPage);
  const isRefused = Boolean(page.data && refusal);
  useEffect(() => {
    if (!isRefused) return;
    endJourney(navigation, ScreenMap.EsimMigrationLandingPage, ScreenMap.EsimMigrationOrderFailed, refusal);
  }, [isRefused]);

  const email = useCustomer(({ email }) => email);
  const hasNone = needed.data?.length === 0;
  useEffect(() => {
    if (!hasNone) return;
    moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
      email,
      currentCountry: Config.countryCode,
      hideCountryLogout: false,
    });
  }, [hasNone]);

  const code = useSubmit(sendSMSOTPRequest, {
    onSuccess() {
      if (!chosen) return;
      moveTo(navigation, 'navigate', ScreenMap.EsimMigrationVerifyNumber, {
        offerUrl: block.confirmButtonProps?.link,
        esimMigrationData: chosen,
      });
    },
    onFailure: tellFailure,
  });
  const confirm = () => {
    LogsManager.getInstance().logEsimOrderSelectNumber();
    if (isSeveral && chosen?.reasonCode) setPacErrorShown(true);
    else if (chosen) {
      code.submit({ msisdn: chosen.msisdn, flow: ESMigrationFlow.fmvnoMigrationESim });
    }
  };

  return {
    page,
    /** For `Screen`. What has nothing to choose from goes on loading until the last page has opened. */
    needed: isRefused ? { ...needed, status: 'loading' as const, data: undefined } : needed,
    block,
    numbers,
    isSeveral,
    chosen,
    isSending: code.isSending,
    handleSelection: setSelected,
    confirm,
    isPacErrorShown,
    hideModalPacError: () => setPacErrorShown(false),
  };
}

/** The account's numbers with what the back end says of them, asked anew at each visit. */
function useMigrationNumbers() {
  const dispatch = useDispatch();
  const account = useSelector(({ apiUser }: RootState) => apiUser.multiMsisdnDetails);
  const [checks, setChecks] = useState<MigrationCheck[]>();
  const [hasFailed, setFailed] = useState(false);
  const fail = (failure?: Failure) => {
    setFailed(true);
    tellFailure(failure);
  };
  const ask = useAsk(validateMsisdnForFmvnoMigrationEsimRequest, {
    onSuccess({ data }) {
      const answer = data.validateMsisdnForFMVNOMigration;
      // A missing answer doesn't mean that the account has no number.
      if (answer) setChecks(answer);
      else fail();
    },
    onFailure: fail,
  });
  const validate = () => {
    setFailed(false);
    ask({ isESimFlow: true });
  };
  useEffect(() => {
    dispatch(getMultiMsisdnDetailsRequest());
    validate();
  }, []);

  // Nicknames are a help. The numbers show without them too, but don't jump when they come.
  const isComplete = checks && account.status !== 'loading';
  const status: RequestStatus = hasFailed ? 'failure' : isComplete ? 'success' : 'loading';
  return {
    numbers: withDetails(checks ?? [], account.data.getMultiMsisdnDetails?.msisdnDetails ?? []),
    needed: { status, data: isComplete ? checks : undefined, retry: validate },
  };
}
