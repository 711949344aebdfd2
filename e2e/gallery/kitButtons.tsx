import { View } from 'react-native';
import { Badge, type BadgeVariant } from '@/components/kit/Badge';
import { Button } from '@/components/kit/Button';
import { images } from '@/components/kit/images';
import { Text } from '@/components/kit/Text';
import { TextWithInlineIcon } from '@/components/kit/TextWithInlineIcon';
import { ButtonVariants } from '@/theme/designSystemVariants';
import { showGallery } from './gallery';

const wrap = { flexDirection: 'row', flexWrap: 'wrap', gap: 10, alignItems: 'center' } as const;
const badges: BadgeVariant[] = [
  'Strong',
  'Info',
  'Pink',
  'Warning',
  'Success',
  'SuccessStrong',
  'Error',
  'Neutral',
];

const buttonsOn = (backgroundColor: string, variants: ButtonVariants[]) => (
  <View style={{ ...wrap, backgroundColor, padding: 12, borderRadius: 12 }}>
    {variants.map((variant) => (
      <Button key={variant} variant={variant} variantSize="medium">
        Add to basket
      </Button>
    ))}
  </View>
);

const light = Object.values(ButtonVariants).filter((variant) => !variant.includes('ondark'));
const dark = Object.values(ButtonVariants).filter((variant) => variant.includes('ondark'));

showGallery('Kit: buttons, badges, drawings', [
  ['Variants', () => buttonsOn('#fff', light)],
  ['On dark', () => buttonsOn('#0d1167', dark)],
  [
    'Sizes, arrow, disabled',
    () => (
      <View style={{ gap: 10 }}>
        <Button variant="button-primary" withArrow>
          Buy now
        </Button>
        <Button variant="button-primary" variantSize="medium" withArrow>
          Buy now
        </Button>
        <Button variant="button-primary" variantSize="small" withArrow>
          Buy now
        </Button>
        <Button variant="button-primary" variantSize="medium" disabled>
          Buy now
        </Button>
        <Button variant="button-outline-secondary" variantSize="medium" containerStyle={{ width: '60%' }}>
          Vertragsverlängerung jetzt verbindlich bestellen
        </Button>
      </View>
    ),
  ],
  [
    'Badges',
    () => (
      <View style={wrap}>
        {badges.map((variant) => (
          <Badge key={variant} text={variant} variant={variant} isRounded={variant === 'Info'} />
        ))}
        <Badge text="Small" variant="Info" size="small" />
      </View>
    ),
  ],
  [
    'Icon after the last word',
    () => (
      <TextWithInlineIcon icon={images.icons.info} textStyle={{ fontSize: 16, lineHeight: 22 }}>
        {'This add-on starts with your next bill and stays until you switch it off. '}
      </TextWithInlineIcon>
    ),
  ],
  [
    'Drawings',
    () => (
      <View style={{ ...wrap, backgroundColor: '#bfd3fc', padding: 12 }}>
        {Object.entries(images.icons).map(([name, Drawing]) => (
          <View key={name} style={{ alignItems: 'center', width: 78 }}>
            <Drawing width={name === 'logo' ? 60 : 24} height={24} />
            <Text style={{ fontSize: 9 }}>{name}</Text>
          </View>
        ))}
      </View>
    ),
  ],
]);
