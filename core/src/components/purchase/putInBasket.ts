import { onePress } from '@/common/hooks/onePress';
import type { Navigation } from '@/navigation/moveTo';
import { pageInFront, rememberPage } from '@/navigation/navigationRef';
import { addToBasket, type BasketOptions } from '@/state/cart/basket';
import type { CartPlan } from '@/state/cart/cartPlans';
import { explainAddOn, explainRefusal, isSoldAsPlan, type Reactions } from './explainRefusal';

interface Sale extends BasketOptions {
  /** Of the page that sells it. A press that comes when another one covers it begins nothing. */
  navigation?: Navigation;
  /** The way on once the offer is in the basket, for whoever is still on the page. It may have been there before. */
  goOn(wasThere: boolean): void;
  /** For a page that doesn't watch the cart. */
  setLoading?(isLoading: boolean): void;
  /** What the page does otherwise than others after a refusal of one kind. */
  otherwise?: Reactions;
}

/**
 * Puts an offer into the basket for a page that sells it, once for however many presses, and goes on or says why not.
 * Whoever has gone back hears no more of it, and may press anew: it may be for another number now.
 */
export const putInBasket = (
  plan: CartPlan,
  { navigation, goOn, setLoading, otherwise, ...options }: Sale,
): Promise<void> =>
  onePress(`buy ${plan.id} on ${pageInFront()}`, async () => {
    if (navigation?.isFocused?.() === false) return;
    const isInFront = rememberPage();
    setLoading?.(true);
    const refusal = await addToBasket(plan, options);
    setLoading?.(false);
    if (!isInFront()) return;
    const wasThere = refusal?.kind === 'inBasket';
    if (wasThere && !isSoldAsPlan(plan) && explainAddOn(refusal, plan)) return;
    if (refusal && !wasThere) explainRefusal(refusal, plan, otherwise);
    else goOn(wasThere);
  });
