import { useEffect } from 'react';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useCustomer } from './useCustomer';

/** Whether a customer is there, for a page that is of no use to guests. They get the login in its place. */
export function useLoginFirst(navigation: Navigation): boolean {
  const isSignedIn = useCustomer((customer) => customer.isSignedIn);
  useEffect(() => {
    if (isSignedIn) return;
    moveTo(navigation, 'back');
    moveTo(navigation, 'navigate', ScreenMap.UserLogin);
  }, []);
  return isSignedIn;
}
