import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { PostpaidSimStatus, UserTypeIdentifier } from '@/common/enums/users';
import type { RootState } from '@/common/store/stateAccess';
import type { NumberDetails } from '@/gateway/graphql/documents/numbers';
import { getMultiMsisdnDetailsRequest } from '../apiUser';
import type { ContractStanding } from '../apiUser/contracts';
import { selectIsPrepaidCustomer } from '../purchase/prepaidCustomer';
import { numberDataRequest } from '../user/selectedNumber';

/** A number of the account, with the fields of its contract laid over its own. */
export interface NumberRow extends Partial<NumberDetails>, Partial<Omit<ContractStanding, 'msisdn'>> {
  msisdn: string;
  contractStatus: (typeof PostpaidSimStatus)[keyof typeof PostpaidSimStatus];
}

function joinContracts(
  numbers: NumberDetails[] | null | undefined,
  contracts: ContractStanding[] | null | undefined,
): NumberRow[] | undefined {
  // Of two contracts for one number, the first counts.
  const contractOf = new Map([...(contracts ?? [])].reverse().map((contract) => [contract.msisdn, contract]));
  return numbers?.map((number) => {
    const contract = contractOf.get(number.msisdn);
    const withoutDebt = number.activation?.isActive ? PostpaidSimStatus.ACTIVE : PostpaidSimStatus.INACTIVE;
    return {
      ...number,
      ...contract,
      msisdn: number.msisdn,
      contractStatus: contract?.isInDunning ? PostpaidSimStatus.DUNNING : withoutDebt,
    };
  });
}

export const selectHasSeveralContracts = (state: RootState): boolean =>
  Boolean(state.aemOffers.configJs.data?.applicationConfigs?.multiMsisdnsConfigs?.postpaid?.enabled) &&
  !selectIsPrepaidCustomer(state) &&
  (state.oldReducer.userDetails?.msisdns?.length ?? 0) > 1;

/**
 * Whether this is a contract account with several numbers, and how each of its contracts stands. Loads the
 * account's numbers when nobody has yet.
 */
export function usePostpaidMultiMsisdn() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const isPostpaidMultiMsisdnEnabled = useSelector(selectHasSeveralContracts);
  const user = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails);
  const details = useSelector(
    ({ apiUser }: RootState) => apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails,
  );
  const contracts = useSelector(({ apiUser }: RootState) => apiUser.userPostpaidStatus.data?.contracts);
  const isLoggedIn = user?.type === UserTypeIdentifier.REGISTERED_USER;
  const isPrepaid = useSelector(selectIsPrepaidCustomer);
  const rows = joinContracts(details?.msisdnDetails, contracts);

  useEffect(() => {
    // Many parts of a page ask this at once; the first of them loads the numbers for all.
    const isLoading = store.getState().apiUser.multiMsisdnDetails.status === 'loading';
    if (isLoggedIn && !details && !isLoading) dispatch(getMultiMsisdnDetailsRequest());
  }, [isLoggedIn, details]);

  return {
    isPostpaidMultiMsisdnEnabled,
    postpaidMultiMsisdnData: rows,
    getMsisdnsInDunningState: rows?.filter(({ isInDunning }) => isInDunning).map(({ msisdn }) => msisdn),
    getPostpaidContractStatus: (msisdn: string | undefined) =>
      rows && (rows.find((row) => row.msisdn === msisdn)?.contractStatus ?? PostpaidSimStatus.INACTIVE),
    callGetDashboardData: (given?: string) => {
      const msisdn = given || details?.msisdnDetails?.[0]?.msisdn;
      // The gateway would refuse, and the dashboard would tell of a failure.
      if (!msisdn) return;
      dispatch(numberDataRequest(msisdn, isPrepaid));
    },
  };
}
