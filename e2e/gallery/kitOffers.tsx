import { useState } from 'react';
import { View } from 'react-native';
import { Card, type OfferCta } from '@/components/kit/Card';
import { GroupButton } from '@/components/kit/GroupButton';
import { Text } from '@/components/kit/Text';
import { Tooltip } from '@/components/kit/Tooltip';
import { Wedge } from '@/components/kit/Wedge';
import type { OfferDetail } from '@/content/offerDetails';
import { showGallery } from './gallery';

const tick =
  '<svg viewBox="0 0 16 16"><path d="M3 8.5l3.5 3.5L13 4.5" stroke="#242ee0" stroke-width="2" fill="none"/></svg>';
const plan: OfferDetail = {
  id: '12',
  planName: 'Tuvora Plus',
  cost: '15.00',
  promotionPrice: '12.00',
  validity: '30 days',
  promotionMessage: 'Save £3 every month',
  allowanceList: [{ name: 'Data', unit: 'GB', formatedValue: '30GB' }],
  descriptionItemsTitle: 'What you get',
  descriptionItems: [
    {
      iconImage: { mobile: { src: '/content/dam/tuvora/icons/calls.svg' } },
      text: 'Unlimited minutes and texts to every UK number',
    },
    { text: 'Use your data in 32 European destinations', badge: { children: 'New' } },
    {
      text: 'Keep what you have left over',
      tooltip: {
        headline: 'Rollover',
        content: 'Data that you do not use moves to your next 30 days.',
        ctas: [{ label: 'See how' }, { label: 'Terms' }],
      },
    },
  ],
  productInfoLabel: 'Contract summary',
  productInformationFile: '/content/plus.pdf',
};
const ctas: OfferCta[] = [
  { button: { label: 'Details', variant: 'outline', styleVariant: 'secondary' }, mode: 'popup' },
  { button: { label: 'Buy now', variant: 'solid', styleVariant: 'primary' } },
];

function Periods({ isDarkBg = false }) {
  const [value, setValue] = useState('month');
  return (
    <View style={isDarkBg && { backgroundColor: '#0d1167', padding: 12 }}>
      <GroupButton
        isDarkBg={isDarkBg}
        variantSize="medium"
        value={value}
        onChange={setValue}
        options={[
          { key: 'month', label: '30 Tage' },
          { key: 'year', label: '12 Monate', badge: { children: '-10 %' } },
          { key: 'two', label: '24 Monate' },
        ]}
      />
    </View>
  );
}

function OpeningCard() {
  const [isCollapsed, setCollapsed] = useState(true);
  return (
    <Card
      offer={{ ...plan, promotionMessage: '', planName: 'Tuvora Unlimited Europa', allowanceList: [] }}
      isPrimary
      isCollapsed={isCollapsed}
      isToggleEnabled
      onToggle={() => setCollapsed(!isCollapsed)}
      ctas={ctas}
    />
  );
}

showGallery('Kit: offers', [
  ['Group button', Periods],
  ['Group button on dark', () => <Periods isDarkBg />],
  ['Primary card', () => <Card offer={plan} isPrimary ctas={ctas} />],
  ['Card that opens', OpeningCard],
  ['Secondary card', () => <Card offer={plan} ctas={ctas} />],
  [
    'Tooltips at the edges',
    () => (
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Tooltip description="Your number moves within one working day." />
        <Tooltip
          placement="bottom"
          iconSrc={tick}
          title="Mitnahme der Rufnummer"
          description="Ihre Rufnummer wechselt innerhalb eines Werktags."
        />
      </View>
    ),
  ],
  [
    'Wedge',
    () => (
      <View style={{ overflow: 'hidden', height: 140 }}>
        <Wedge />
        <Text>On a slope</Text>
        <Wedge flipped />
      </View>
    ),
  ],
]);
