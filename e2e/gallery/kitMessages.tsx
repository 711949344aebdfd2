import { useState } from 'react';
import { Text, View } from 'react-native';
import { iconMapping } from '@/components/icons/iconMapping';
import { ElectricityIconSVG } from '@/components/icons/things';
import { Alert } from '@/components/kit/Alert';
import { BottomSheetModalBrf, type BottomSheetModalBrfProps } from '@/components/kit/BottomSheetModalBrf';
import { Button } from '@/components/kit/Button';
import { showGallery } from './gallery';

const tones = ['NEUTRAL', 'WARNING', 'SUCCESS', 'HIGHLIGHT', 'ERROR'] as const;

function Sheet({ label, ...props }: BottomSheetModalBrfProps & { label: string }) {
  const [isVisible, setVisible] = useState(false);
  const [closed, setClosed] = useState(0);
  const close = () => setVisible(false);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <Button variant="button-outline-primary" variantSize="small" onPress={() => setVisible(true)}>
        {label}
      </Button>
      <Text>closed {closed}×</Text>
      <BottomSheetModalBrf
        isVisible={isVisible}
        onClose={() => {
          close();
          setClosed((times) => times + 1);
        }}
        buttons={{
          primaryCta: { children: 'Rufnummer entfernen', variant: 'button-primary', onPress: close },
          secondaryCta: { children: 'Abbrechen', variant: 'button-outline-primary', onPress: close },
        }}
        {...props}
      />
    </View>
  );
}

showGallery('Kit: alerts and sheets', [
  [
    'Tones',
    () => (
      <View style={{ gap: 12 }}>
        {tones.map((variant) => (
          <Alert
            key={variant}
            variant={variant}
            title="<p>Ihr Vertrag endet am 14. März</p>"
            description="<p>Verlängern Sie ihn jetzt und behalten Sie Ihre <b>20 GB</b> zum alten Preis. <a href='/de/hilfe.html'>Mehr erfahren</a></p>"
            showClose
          />
        ))}
      </View>
    ),
  ],
  [
    'With buttons',
    () => (
      <Alert
        title="Add-on paused"
        description="It starts again with your next top-up."
        icon={ElectricityIconSVG}
        ctas={{
          main: { children: 'Top up', variant: 'button-primary' },
          secondary: { children: 'Manage add-on', variant: 'button-link' },
        }}
      />
    ),
  ],
  [
    'One button, no texts',
    () => <Alert ctas={{ secondary: { children: 'More', variant: 'button-link' } }} />,
  ],
  [
    'Sheets',
    () => (
      <View style={{ gap: 12 }}>
        <Sheet
          label="Remove a number"
          icon={iconMapping.DynamicDelinkIcon}
          title="Möchten Sie diese Rufnummer wirklich entfernen?"
          description="Sie können sie jederzeit wieder hinzufügen."
        />
        <Sheet
          label="HTML, not drawn down"
          enablePanDownToClose={false}
          isHtmlDescription
          title="You bought this an hour ago"
          description="<p>Buy <b>Tuvora Plus</b> again? See <a href='/en/help.html'>how plans queue</a>.</p>"
        />
        <Sheet label="Text alone" description="Your SIM is on its way." buttons={undefined} />
      </View>
    ),
  ],
]);
