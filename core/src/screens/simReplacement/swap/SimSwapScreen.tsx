import { GET_SIM_SWAPE } from '@/common/constants/contentTypes';
import type { ScreenProps } from '@/navigation/moveTo';
import { useLoginFirst } from '@/state/user/useLoginFirst';
import { JourneyPage } from '../journey/JourneyPage';
import { ActivateReplacementeSIM } from './ActivateReplacementeSIM';
import { useESimReplacement, useReplacementTitle } from './eSimReplacement';
import { OrderReplacementSim } from './OrderReplacementSim';
import { OrderReplacementSimDE } from './OrderReplacementSimDE';
import { useSimSwapPage } from './useSimSwapPage';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    SimSwapScreen: {
      offerUrl?: string;
      /** The number that is chosen at first, as the gateway lists it. */
      currentSelectedMsisdn?: string;
      /** The German way: through the checkout, with an activation at the next visit. Without it, the page says. */
      enableSimSwap?: boolean;
      /** Kept by the page itself once a new SIM is on: whoever asks for a replacement then gets another page. */
      isActivated?: true;
    };
  }
}

/** Where a customer gets a new SIM for a number that they keep. Guests, who come from the help site, log in first. */
export function SimSwapScreen(props: ScreenProps<'SimSwapScreen'>) {
  return useLoginFirst(props.navigation) ? <Replacement {...props} /> : null;
}

function Replacement({ navigation, route }: ScreenProps<'SimSwapScreen'>) {
  const { offerUrl, currentSelectedMsisdn, enableSimSwap } = route.params ?? {};
  const { page, account, isGerman, pending, findWaiting, isBusy } = useSimSwapPage(offerUrl, enableSimSwap);
  const toActivate = findWaiting(currentSelectedMsisdn);
  const title = useReplacementTitle(useESimReplacement());
  // What only has to be switched on does without the words of the page.
  const needed = page.status === 'failure' ? undefined : page;
  const Form = isGerman ? OrderReplacementSimDE : OrderReplacementSim;
  return (
    <JourneyPage title={title} page={toActivate ? needed : [page, account]} isBusy={isBusy}>
      {toActivate ? (
        <ActivateReplacementeSIM
          request={toActivate}
          block={page.data?.[GET_SIM_SWAPE]}
          onActivated={() => navigation.setParams({ isActivated: true })}
        />
      ) : (
        <Form
          navigation={navigation}
          page={page}
          getPrfmSimSwapeData={pending}
          currentSelectedMsisdn={currentSelectedMsisdn}
          onNumberChosen={(msisdn) => {
            // Whoever asks for a replacement after that gets the form again, for another number.
            if (findWaiting(msisdn)) navigation.setParams({ currentSelectedMsisdn: msisdn });
          }}
        />
      )}
    </JourneyPage>
  );
}
