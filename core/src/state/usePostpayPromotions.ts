import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { Dynamic } from '@/common/types/dynamic';
import {
  getAllPostpayProductsWithPromotionsIdle,
  getAllPostpayProductsWithPromotionsRequest,
} from './apiUser';
import { useLastOutcome } from './useLastOutcome';

/** The contracts on sale with their promotions, and the best promotion of each contract length. */
export function usePostpayPromotions() {
  const dispatch = useDispatch();
  const { data, loading, error } = useLastOutcome(
    ({ apiUser }) => apiUser.allPostpayProductsWithPromotions,
    getAllPostpayProductsWithPromotionsIdle,
  );
  const refetch = () => {
    dispatch(getAllPostpayProductsWithPromotionsRequest());
  };
  useEffect(refetch, []);
  return {
    data: data?.offers as Dynamic[] | undefined,
    bestOffers: (data?.bestOffers ?? []) as Dynamic[],
    loading,
    error,
    refetch,
  };
}
