import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { iconMapping } from '@/components/icons/iconMapping';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { ScreenProps } from '@/navigation/moveTo';
import { LinedRow } from './legal/LinedRow';
import { termData } from './legal/termData';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    termcondition: { privacy?: boolean };
  }
}

const privacy = {
  name: 'Privacy Policy',
  rowID: TEST_IDS.TERMSCONDITIONS_LABEL_ENABLEPRIVACY,
  headingID: TEST_IDS.TERMSCONDITIONS_LABEL_PRIVACY,
};
const terms = {
  name: 'Terms & Conditions',
  rowID: TEST_IDS.TERMSCONDITIONS_LABEL_ENABLETERMS,
  headingID: TEST_IDS.TERMSCONDITIONS_LABEL_TERMS,
};

const points = [
  [TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY1, '1. Definition'],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY2, '2. Products and Services Provided by us.'],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY3, '3. Customer’s obligations.'],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY4, '4. Pricing'],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY5, '5. Exclusion and liability.'],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY6, '6. Your remedy'],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY7, '7. Intellectual Property rights.'],
] as const;

const sectionIDs = [
  [TEST_IDS.TERMSCONDITIONS_LABEL_TITLE1, TEST_IDS.TERMSCONDITIONS_LABEL_DESC1],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TITLE2, TEST_IDS.TERMSCONDITIONS_LABEL_DESC2],
  [TEST_IDS.TERMSCONDITIONS_LABEL_TITLE3, TEST_IDS.TERMSCONDITIONS_LABEL_DESC3],
];

/** The legal text that needs no content, in English. Terms and privacy differ in their heading alone. */
export function TermCondition({ route }: ScreenProps<'termcondition'>) {
  const [shown, setShown] = useState(route.params?.privacy ? privacy : terms);
  return (
    <Screen title="Terms and Conditions">
      <View>
        <Heading level={3} testID={TEST_IDS.TERMSCONDITIONS_LABEL_HEADING}>
          Legal
        </Heading>
        {[privacy, terms].map((subject) => (
          <LinedRow key={subject.name} testID={subject.rowID} onPress={() => setShown(subject)}>
            <Body>{subject.name}</Body>
            <View testID={`${subject.rowID}-${TEST_IDS.RIGHT_ICON}`}>{iconMapping.RightIcon}</View>
          </LinedRow>
        ))}
      </View>
      <Heading level={1} testID={shown.headingID}>
        {shown.name}
      </Heading>
      <View>
        <Body tone="muted" testID={TEST_IDS.TERMSCONDITIONS_LABEL_TEXTABOUTSIMONLY}>
          Text about SIM only explaining the implications of this type of product
        </Body>
        {points.map(([id, point]) => (
          <LinedRow key={id}>
            <Body testID={id}>{point}</Body>
          </LinedRow>
        ))}
      </View>
      <Body testID={TEST_IDS.TERMSCONDITIONS_LABEL_DEFINITION}>{termData.defination}</Body>
      {termData.data.map(({ title, disc }, index) => (
        <Fragment key={title}>
          <Heading level={2} testID={sectionIDs[index]?.[0]}>
            {title}
          </Heading>
          <Body testID={sectionIDs[index]?.[1]}>{disc}</Body>
        </Fragment>
      ))}
    </Screen>
  );
}
