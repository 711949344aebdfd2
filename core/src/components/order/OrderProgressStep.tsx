/*
 * Draws the progress of a journey as a row of markers with connectors between them, above a row of
 * labels. shownSteps turns the page's links, the active index and the tags into numbered steps
 * with a state, and those steps drive both rows; if none are left, nothing is drawn. The variant
 * picks a matching pair of marker and connector: circles with lines, or pills with bars. The
 * marker row is hidden from assistive technology, so the list of labels is what tells a screen
 * reader where the customer stands.
 */
import { Fragment, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { VariantTypes } from '@/common/enums/content';
import { roboto } from '@/common/screen/fonts';
import { SuccessTick } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import {
  type ProgressStep,
  type ProgressStepContent,
  type ProgressStepLink,
  shownSteps,
} from './progressSteps';

export type { ProgressStepContent, ProgressStepLink };

export interface OrderProgressStepProps {
  /** The `pageLinks` of the page's block. While they are missing, the last ones stay. */
  dataArray?: ProgressStepLink[];
  /**
   * Counts from 0 among the steps that remain after hiding. With Plan, Address and Done shown, 1
   * makes Address active; once Address is hidden, 1 makes Done active.
   */
  activeIndex?: number;
  /** "secondary" draws pills in place of circles. */
  variant?: string;
  /** Gives the pills their colours. */
  aemData?: ProgressStepContent;
  /**
   * Compared with the hideFor of a link, as one tag or several. An empty string hides nothing.
   */
  hideForTags?: string | string[];
  style?: StyleProp<ViewStyle>;
}

interface StepProps {
  step: ProgressStep;
  colors?: ProgressStepContent['designConfigs'];
}

const { tuvoraBlue, tuvoraChambray, darkChambray } = Theme.primaryColors;
const { white, black, grey1, grey6 } = Theme.monochromeColors;
const PENDING = '#AFCEEA';

/** Where in a journey the customer stands: a row of markers, and their labels below. It has no margins. */
export function OrderProgressStep({
  dataArray,
  activeIndex = 0,
  variant,
  aemData,
  hideForTags,
  style,
}: OrderProgressStepProps) {
  const [links, setLinks] = useState(dataArray);
  // Sets state while rendering, so React renders again at once with the new links and the old ones
  // don't flash up. The comparison is by reference and stops the loop: on the second pass both are
  // the same array. A missing dataArray skips the update, which is what keeps the last links.
  if (dataArray && dataArray !== links) setLinks(dataArray);
  const steps = shownSteps(links ?? [], activeIndex, hideForTags);
  if (!steps.length) return null;

  // Both members of a pair take the same step. A connector gets the step on its left, and the last
  // step has none. That test, like isLast below, relies on the numbers running from 1 without gaps
  // over the shown steps.
  const [Marker, Connector] = variant === VariantTypes.Secordary ? [Pill, Bars] : [Circle, Line];
  return (
    <View style={style}>
      <View aria-hidden style={styles.markers}>
        {steps.map((step) => (
          <Fragment key={step.number}>
            <Marker step={step} colors={aemData?.designConfigs} />
            {step.number < steps.length && <Connector step={step} />}
          </Fragment>
        ))}
      </View>
      <View role="list" style={styles.labels}>
        {steps.map((step) => (
          <Label key={step.number} step={step} isLast={step.number === steps.length} />
        ))}
      </View>
    </View>
  );
}

function Circle({ step }: StepProps) {
  const reskin = useReskinStyle();
  // Completed and active circles look alike; only what lies ahead is pale.
  const isPending = step.state === 'inactive';
  const reached = reskin(ReskinTypes.color, { color: SemanticColors.bgBrand, old: COLORS.tuvoraFuschia });
  return (
    <View style={[styles.marker, styles.circle, { backgroundColor: isPending ? PENDING : reached }]}>
      <Text
        testID={TEST_IDS.ORDERPROGRESSSTEP_LABEL_ITEM}
        allowFontScaling={false}
        // White can't be read on the pale circle.
        style={[styles.number, { color: isPending ? darkChambray : white }]}
      >
        {step.number}
      </Text>
    </View>
  );
}

function Line({ step }: StepProps) {
  // Coloured only once the step before it is completed, so the line that leaves the active step is
  // still pale.
  const old = step.state === 'completed' ? COLORS.tuvoraFuschia : PENDING;
  const backgroundColor = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.bgBrand, old });
  return <View style={[styles.line, { backgroundColor }]} />;
}

const useActiveColor = () =>
  useReskinStyle()(ReskinTypes.color, { color: SemanticColors.surfaceInfo, old: tuvoraBlue });

/**
 * Shows a tick for a completed step, and the page's own stepNumberText otherwise, where a circle
 * shows the counted number.
 */
function Pill({ step: { state, stepNumberText }, colors }: StepProps) {
  const reskin = useReskinStyle();
  // Must stay above the early return below. It calls a hook, and a mounted pill can go from active
  // to completed, which would change the number of hooks between renders.
  const active = useActiveColor();
  // The state is part of the key: an active step reads activeStepEllipseColor and
  // activeStepNumberColor. Without page content both are undefined and the theme's colours apply.
  const fill = colors?.[`${state}StepEllipseColor`];
  const ink = colors?.[`${state}StepNumberColor`];

  if (state === 'completed') {
    const backgroundColor = reskin(ReskinTypes.color, {
      color: SemanticColors.bgSelected,
      old: fill || grey6,
    });
    // The page's ink wins over the theme here, whereas its fill above is handed in only as the old
    // colour.
    const color = ink || reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old: tuvoraChambray });
    return (
      <View style={[styles.marker, styles.pill, { backgroundColor }]}>
        <SuccessTick width={14} height={9} strokeWidth={4} color={color} />
      </View>
    );
  }
  // The page's fill comes first. Without it an active pill takes the active colour and an inactive
  // one the dark theme colour.
  const backgroundColor = fill || (state === 'active' ? active : tuvoraChambray);
  return (
    <View style={[styles.marker, styles.pill, { backgroundColor }]}>
      <Text
        testID={TEST_IDS.ORDERPROGRESSSTEP_LABEL_ITEM}
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.number, { color: ink || white }]}
      >
        {stepNumberText}
      </Text>
    </View>
  );
}

/** After the active step it starts with a stub: the way on has begun. */
function Bars({ step }: StepProps) {
  const reskin = useReskinStyle();
  const active = { backgroundColor: useActiveColor() };
  // A whole style and not just a colour, because the old look is a dark colour at 0.12 opacity.
  // The stub takes either this or the active style, not both, or the opacity would fade the active
  // colour too.
  const inactive = reskin(ReskinTypes.isEnabled)
    ? reskin(ReskinTypes.bg, { color: SemanticColors.bgHighlight })
    : styles.faint;
  return (
    <View style={styles.bars}>
      <View style={[styles.stub, step.state === 'active' ? active : inactive]} />
      <View style={[styles.rest, inactive]} />
    </View>
  );
}

/**
 * Test ids follow the place and not the number. With four steps, the second and third label share
 * the id of "between".
 */
const labelPlaces = {
  first: { textAlign: 'left', testID: TEST_IDS.ORDERPROGRESSSTEP_LABEL_1 },
  last: { textAlign: 'right', testID: TEST_IDS.ORDERPROGRESSSTEP_LABEL_2 },
  between: { textAlign: 'center', testID: TEST_IDS.ORDERPROGRESSSTEP_LABEL_3 },
} as const;

function Label({ step, isLast }: StepProps & { isLast: boolean }) {
  const reskin = useReskinStyle();
  // The first place is checked first, so a single step is aligned left although it is also the
  // last.
  const { textAlign, testID } = labelPlaces[step.number === 1 ? 'first' : isLast ? 'last' : 'between'];
  return (
    <View role="listitem" aria-current={step.state === 'active' ? 'step' : undefined} style={styles.column}>
      <Text
        testID={testID}
        style={[
          styles.label,
          step.state !== 'inactive' && styles.reached,
          reskin(ReskinTypes.font, { text: TextStyles.titleBody, color: SemanticColors.textBody }),
          { textAlign },
        ]}
      >
        {step.label}
      </Text>
    </View>
  );
}

/**
 * Label columns are 80 wide but may shrink, so that several fit on a narrow screen.
 */
const styles = StyleSheet.create({
  markers: { flexDirection: 'row', alignItems: 'center' },
  marker: { margin: 5, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 15, height: 15, borderRadius: 7.5 },
  pill: { width: 60, height: 23, borderRadius: 11.5 },
  number: { ...roboto('700'), fontSize: 10, lineHeight: 13 },
  line: { flex: 1, height: 1 },
  bars: { flex: 1, flexDirection: 'row', height: 5, paddingHorizontal: 3 },
  stub: { width: '17%', borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  rest: { flex: 1, borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  faint: { backgroundColor: tuvoraChambray, opacity: 0.12 },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { width: 80, flexShrink: 1 },
  label: { ...roboto('400'), fontSize: 12, lineHeight: 16, color: grey1 },
  reached: { ...roboto('700'), color: black },
});
