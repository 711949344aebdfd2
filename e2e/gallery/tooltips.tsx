import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { CustomTooltip } from '@/components/tooltips/CustomTooltip';
import { FieldLabel } from '@/components/tooltips/FieldLabel';
import { showGallery } from './gallery';

const text = 'The SIM card number has 19 digits. You find it on the card that your SIM came in.';

function OpenedByItsCaller() {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'flex-end' }}>
      <CustomTooltip
        tooltipText="Tippen Sie hier, um der Nummer einen Namen zu geben."
        defaultTooltip={isOpen}
        onPressClose={() => setOpen(false)}
        showCrossIcon
        crossIconAdjustmentWhenShow
        disabledTouchableOpacity
        mainBackgronudColor="rgba(0,0,0,0.3)"
        maxWidthTooltipProp={243}
        tooltipClickComp={
          <Pressable role="button" onPress={() => setOpen(true)}>
            <Text style={{ textDecorationLine: 'underline' }}>Add nickname</Text>
          </Pressable>
        }
      />
    </View>
  );
}

showGallery('Tooltips', [
  [
    'Labels of fields',
    () => (
      <View style={{ gap: 12 }}>
        <FieldLabel label="SIM card number *" tooltip={text} accessibilityID="sim" />
        <FieldLabel label="Grund der Kündigung" isRequired />
        <FieldLabel label="Comment *" isRequired={false} />
      </View>
    ),
  ],
  ['Opened by its caller', OpenedByItsCaller],
  [
    'A page in place of a bubble',
    () => (
      <View style={{ alignItems: 'center', marginTop: 160 }}>
        <CustomTooltip showDefaultInfoIcon item={{ tooltipCtaPopupLink: '/en/help/contact.html' }} />
      </View>
    ),
  ],
]);
