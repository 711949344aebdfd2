import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { StoredMethod } from '@/common/types/paymentMethods';
import { Touchable } from '@/components/buttons/Touchable';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { BrandMark } from './methodIcons';
import { Framed, Radio, rowLine, rowStyle } from './rows';

interface StoredCardsProps {
  /** What a screen reader calls the list. */
  name?: string;
  cards: StoredMethod[];
  selected?: StoredMethod;
  onSelect(card: StoredMethod): void;
}

export function StoredCards({ name, cards, selected, onSelect }: StoredCardsProps) {
  const { t } = useTranslation();
  return (
    <Framed role="radiogroup" aria-label={name}>
      {cards.map((card, index) => {
        const active = card === selected;
        const lastFour = card.lastFour ?? '';
        const { expiryMonth, expiryYear } = card;
        const expiry = expiryMonth && expiryYear && `${t('cardExpiry')} ${expiryMonth}/${expiryYear}`;
        return (
          <Touchable
            key={card.id}
            role="radio"
            aria-checked={active}
            aria-label={[`${card.brand} ${lastFour}`, expiry].filter(Boolean).join(', ')}
            onPress={() => onSelect(card)}
            style={[rowStyle, index > 0 && styles.belowAnother]}
          >
            <Radio isOn={active} />
            <BrandMark brand={card.brand ?? ''} />
            <View>
              <Body bold testID={TEST_IDS.PAYMENTMODAL_LABEL_LASTFOUR}>{`********${lastFour}`}</Body>
              {expiry ? (
                <Body size="tiny" tone="muted" testID={TEST_IDS.PAYMENTMODAL_LABEL_EXPIRY}>
                  {expiry}
                </Body>
              ) : null}
            </View>
          </Touchable>
        );
      })}
    </Framed>
  );
}

const styles = StyleSheet.create({ belowAnother: { borderTopWidth: 1, borderColor: rowLine } });
