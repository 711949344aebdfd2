import { type ComponentType, isValidElement, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import * as arrows from '@/components/icons/arrows';
import * as choices from '@/components/icons/choices';
import * as controls from '@/components/icons/controls';
import * as flags from '@/components/icons/flags';
import { type GlyphName, glyphs } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { iconMapping } from '@/components/icons/iconMapping';
import * as payments from '@/components/icons/payments';
import * as signs from '@/components/icons/signs';
import * as things from '@/components/icons/things';
import { showGallery } from './gallery';

type Cell = [name: string, icon: ReactNode];

/** Icons with their names; those in white lie on a dark ground. */
const Cells = ({ cells }: { cells: Cell[] }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }}>
    {cells.map(([name, icon]) => (
      <View key={name} style={{ alignItems: 'center', gap: 2 }}>
        <View
          style={{
            minWidth: 50,
            minHeight: 40,
            padding: 6,
            gap: 4,
            backgroundColor: onDark.test(name) ? '#3D4998' : '#fff',
            alignItems: 'center',
            justifyContent: 'center',
            flexDirection: 'row',
          }}
        >
          {icon}
        </View>
        <Text style={{ fontSize: 6 }}>{name}</Text>
      </View>
    ))}
  </View>
);
const onDark =
  /White|NavBackIcon|quickTool|SplashLogo|^CrossCircleSvg$|CloseSvg|SimpleCross|SuccessCircle|WarningIconSvg|UpdateIcon|Progress|SearchIconSvg|ThumbsDown|NotificationSvg|RetentionPromo/;

const names = Object.keys(glyphs) as GlyphName[];

const registry = Object.entries(iconMapping).map(([name, entry]): Cell => {
  if (typeof entry === 'function') {
    const Sized = entry as ComponentType;
    return [name, <Sized key={name} />];
  }
  return [name, isValidElement(entry) ? entry : (entry as { icon: ReactNode }).icon];
});

/** Every icon of a module at its own size. */
const iconsOf = (module: Record<string, unknown>, size = {}) => {
  const cells = Object.entries(module).map(([name, part]): Cell => {
    const Part = part as ComponentType<object>;
    return [name, <Part key={name} {...size} />];
  });
  return () => <Cells cells={cells} />;
};

const { Flag, ...framedFlags } = flags;
const { OnlineBankingPLSvg, BlikSvg, ...marks } = payments;
const roundFlags = (['AU', 'CA', 'CZ', 'FR', 'HU', 'IS', 'LU', 'NO', 'RO', 'SP', 'US'] as const).map(
  (code): Cell => [code, <Flag key={code} code={code} />],
);

showGallery('Icons', [
  [
    'At 16, 20 and 24 points',
    () => (
      <Cells
        cells={names.map((name) => [
          name,
          [16, 20, 24].map((size) => <Icon key={size} name={name} size={size} />),
        ])}
      />
    ),
  ],
  ['Named icons', () => <Cells cells={registry} />],
  ['Arrows', iconsOf({ ...arrows, DownIconSvg: () => <arrows.DownIconSvg width={15} height={15} /> })],
  ['Signs', iconsOf({ ...signs, SuccessCircleSVG: () => <signs.SuccessCircleSVG width={50} height={50} /> })],
  ['Choices', iconsOf(choices)],
  ['Controls', iconsOf(controls)],
  ['Things', iconsOf(things)],
  ['Ways to pay', iconsOf({ ...marks, OnlineBankingPLSvg, BlikSvg }, { width: 40, height: 33 })],
  ['Flags', iconsOf(framedFlags)],
  ['Round flags', () => <Cells cells={roundFlags} />],
]);
