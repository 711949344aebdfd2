import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { NumberSelection } from './NumberSelection';
import { OrderStep } from './OrderStep';

const sampleNumbers = [1, 2, 3, 4, 5, 6].map((last) => `7700 90020${last}`);

/** Shows how a number would be picked. No service offers numbers yet, so the choice goes nowhere. */
export function NumberSelectionScreen({ navigation }: ScreenProps<'PhoneNumberSelectionScreen'>) {
  const goOn = () =>
    moveTo(navigation, 'navigate', ScreenMap.PersonalDetailsScreen, {
      screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM,
    });
  return (
    <OrderStep title="Select Number">
      <NumberSelection phoneNumberList={sampleNumbers} onContinueButtonPress={goOn} />
    </OrderStep>
  );
}
