import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { EErrorCodes } from '@/common/enums/errors';
import { tellFailure } from '@/common/errors/toasts';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { useFreeSimOrder } from '@/components/purchase/useFreeSimOrder';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { createFmvnoPortInEsimMigrationRequest } from '@/state/apiMinor';
import type { Refusal } from '@/state/cart/refusal';
import { useSubmit } from '@/state/requests/useSubmit';
import { endJourney } from '../journey/endJourney';

interface MigrationOrder {
  navigation: Navigation;
  /** As the back end lists the number. */
  msisdn?: string;
  convenientDate?: string;
  /** The pages that tell of the result. */
  pages?: { orderSuccess?: string; orderFailed?: string; alreadyRequested?: string };
}

const alreadyRequestedCodes: unknown[] = [
  EErrorCodes.PORTIN_ALREADY_REQUESTED_FOR_MSISDN,
  EErrorCodes.FORBIDDEN,
];

const tell = ({ message, code }: Refusal) => tellFailure({ message, code });

/** Puts a free SIM into the cart for a number, and then has the number move to an eSIM on the chosen day. */
export function useESimMigration({ navigation, msisdn, convenientDate, pages = {} }: MigrationOrder) {
  const logs = LogsManager.getInstance();
  const sim = useFreeSimOrder();
  const phone = validateCountryCode(msisdn, Config.countryCode);
  const { submit, isSending } = useSubmit(createFmvnoPortInEsimMigrationRequest, {
    onSuccess() {
      logs.logEsimOrderMigrationDate(true);
      if (!convenientDate) return;
      endJourney(navigation, ScreenMap.EsimMigrationLandingPage, ScreenMap.EsimMigrationOrderSubmitted, {
        offerUrl: pages.orderSuccess,
        data: { convenientDate },
      });
    },
    onFailure({ code }) {
      const isMigrationAlreadyExist = alreadyRequestedCodes.includes(code);
      logs.logEsimOrderMigrationDate(false);
      moveTo(navigation, 'navigate', ScreenMap.EsimMigrationOrderFailed, {
        offerUrl: isMigrationAlreadyExist ? pages.alreadyRequested : pages.orderFailed,
        isMigrationAlreadyExist,
      });
    },
  });

  useHeldBackKey(isSending);

  const createFmvnoPortIn = () => {
    if (!phone || !convenientDate) return;
    submit({
      msisdn: phone,
      portInDate: convenientDate,
      country: Config.countryCode ?? '',
      isESimJourney: true,
    });
  };
  return {
    isOrdering: sim.isAdding || isSending,
    addOrderFreeSim: () =>
      sim.order(createFmvnoPortIn, {
        isMigration: true,
        phone,
        otherwise: { notEligible: tell, queue: tell, accountFull: tell, other: tell },
      }),
  };
}
