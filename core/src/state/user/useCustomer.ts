import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { NO_NUMBER } from '@/common/constants/markers';
import { UserTypeIdentifier } from '@/common/enums/users';
import type { RootState } from '@/common/store/stateAccess';
import { selectIsPrepaidCustomer } from '../purchase/prepaidCustomer';

const NOBODY: RootState['oldReducer']['userDetails'] = {};

/** Who uses the app, as screens ask. */
export const selectCustomer = createSelector(
  [({ oldReducer }: RootState) => oldReducer.userDetails ?? NOBODY, selectIsPrepaidCustomer],
  ({ type, phone, msisdns = [], emailId, crmId, showfor }, isPrepaid) => ({
    isSignedIn: type === UserTypeIdentifier.REGISTERED_USER,
    /** The selected number. An account may have none. */
    number: phone && phone !== NO_NUMBER ? phone : undefined,
    numbers: msisdns,
    /** Of the selected number; else it has a contract, or nobody knows yet. */
    isPrepaid,
    email: emailId,
    crmId,
    /** Segments that the audience lists of content blocks name. */
    segments: showfor,
  }),
);

export type Customer = ReturnType<typeof selectCustomer>;

/**
 * Answers a question about the customer, and follows the answer.
 *
 *     const number = useCustomer((customer) => customer.number);
 */
export const useCustomer = <Answer>(ask: (customer: Customer) => Answer): Answer =>
  useSelector((state: RootState) => ask(selectCustomer(state)));
