import { useEffect, useState } from 'react';
import { Config } from '@/common/config/config';
import { API } from '@/gateway/graphql/API';
import { IS_SIM_ALLOWED_TO_REGISTER } from '@/gateway/graphql/documents/numbers';

/** Without an answer the customer may try: the registration itself has the last word. */
const mayRegister = (msisdn: string): Promise<boolean> =>
  API.post(IS_SIM_ALLOWED_TO_REGISTER, { msisdn, iccId: '', country: Config.countryCode ?? '' }).then(
    (answer) => !answer?.isSimAllowedToRegister || answer.isSimAllowedToRegister.allowed === true,
    () => true,
  );

/** Whether the SIM of a number may still be registered. An answer counts for its own number only. */
export function useSimCheck(msisdn: string | undefined) {
  const [answer, setAnswer] = useState<{ msisdn: string; isAllowed: boolean }>();
  useEffect(() => {
    if (!msisdn) return;
    let isSelected = true;
    void mayRegister(msisdn).then((isAllowed) => isSelected && setAnswer({ msisdn, isAllowed }));
    return () => {
      isSelected = false;
    };
  }, [msisdn]);

  const own = answer?.msisdn === msisdn ? answer : undefined;
  return { isChecking: Boolean(msisdn) && !own, isAllowed: own?.isAllowed ?? true };
}
