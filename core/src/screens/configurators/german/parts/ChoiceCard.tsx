import type { ComponentProps } from 'react';
import { TEST_IDS } from '@/components/testIds';
import { ChoiceRow } from '@/screens/configurators/widgets/ChoiceRow';

/** A length, a volume or the offer of a renewal. */
export const ChoiceCard = (card: Omit<ComponentProps<typeof ChoiceRow>, 'role'>) => (
  <ChoiceRow role="radio" stateTestID={card.isOn ? TEST_IDS.ENABLED : TEST_IDS.DISABLED} {...card} />
);
