/*
 * Draws numbered circles joined by lines, with a row of labels below, for an order of three steps
 * or of two without payment. One list of steps feeds both rows, and a step's position in it
 * decides its number, its test id and whether it counts as reached. Reached steps get the brand
 * colour and a bold label. The circles are hidden from assistive technology, which leaves the
 * labels to be read.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface OrderProgressProps {
  /** The step reached, from 1. */
  currentStep: number;
  /* The labels of the three steps. */
  orderDetails?: string;
  currentFlow?: string;
  confirmation?: string;
  /** Leaves out the step in the middle. */
  noPayment?: boolean;
  container?: StyleProp<ViewStyle>;
}

/**
 * Matched to circles by position. Without the payment step, the confirmation is the second circle
 * and takes the second id.
 */
const digitIds = [
  TEST_IDS.ORDERPROGRESS_LABEL_1,
  TEST_IDS.ORDERPROGRESS_LABEL_2,
  TEST_IDS.ORDERPROGRESS_LABEL_3,
];

/** Where an order stands: its details, the payment, the confirmation. */
export function OrderProgress({
  currentStep,
  orderDetails,
  currentFlow = 'Payments',
  confirmation,
  noPayment = false,
  container,
}: OrderProgressProps) {
  // The look aligns each label with its circle: left for the first, centred for the middle, right
  // for the last. It belongs to the step and not to its index, so the confirmation stays on the
  // right when it is second.
  const steps = [
    { label: orderDetails, id: TEST_IDS.ORDERPROGRESS_LABEL_DETAILS, look: styles.first },
    ...(noPayment
      ? []
      : [{ label: currentFlow, id: TEST_IDS.ORDERPROGRESS_LABEL_FLOW, look: styles.middle }]),
    { label: confirmation, id: TEST_IDS.ORDERPROGRESS_LABEL_DESC, look: styles.last },
  ];
  const backgroundColor = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.bgBrand,
    old: COLORS.tuvoraFuschia,
  });
  // Steps count from 1 and indexes from 0, so step 2 reaches indexes 0 and 1. The third circle
  // asks for exactly 3. The line before a circle uses that circle's index, so both change colour
  // together.
  const isReached = (index: number) => (index === 2 ? currentStep === 3 : currentStep > index);

  return (
    <View style={[styles.bar, container]}>
      <View aria-hidden style={styles.circles}>
        {steps.map(({ id }, index) => (
          <Fragment key={id}>
            {index > 0 && <View style={[styles.line, isReached(index) && { backgroundColor }]} />}
            <View style={[styles.circle, isReached(index) && { backgroundColor }]}>
              <Body bold tone="onDark" testID={digitIds[index]} allowFontScaling={false} style={styles.digit}>
                {index + 1}
              </Body>
            </View>
          </Fragment>
        ))}
      </View>
      <View style={styles.labels}>
        {steps.map(({ label, id, look }, index) => (
          <Body key={id} size="tiny" bold={isReached(index)} testID={id} style={[styles.label, look]}>
            {label}
          </Body>
        ))}
      </View>
    </View>
  );
}

/**
 * Base colour of circles and lines; the reached colour comes later in the style array and
 * overrides it.
 */
const AHEAD = '#AFCEEA';

const styles = StyleSheet.create({
  bar: { gap: 6 },
  circles: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: AHEAD,
  },
  digit: { fontSize: 10, lineHeight: 13 },
  line: { flex: 1, height: 2, backgroundColor: AHEAD },
  labels: { flexDirection: 'row', gap: 8 },
  label: { flex: 1, color: COLORS.tuvoraBlack },
  first: { textAlign: 'left' },
  middle: { textAlign: 'center' },
  last: { textAlign: 'right' },
});
