import { addressTexts } from '@sandbox/features/checkout/addressTexts';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { BillingAddressForm } from '@/components/address/BillingAddressForm';
import { FindAddress } from '@/components/address/FindAddress';
import { SearchAddress } from '@/components/address/SearchAddress';
import { BirthDateField } from '@/components/dates/BirthDateField';
import { showCustomerGallery } from './customer';

const texts = addressTexts({ say: ([english]: string[]) => english } as never);
const tell = (what?: unknown) => console.info(JSON.stringify(what));
const inForm = (field: ReactNode) => <View style={{ padding: 16, backgroundColor: '#fff' }}>{field}</View>;

function BirthDate() {
  const [value, setValue] = useState('');
  return inForm(<BirthDateField title="Date of birth" value={value} onChange={setValue} />);
}

showCustomerGallery('Addresses (the lookup by postcode needs ?as=lotte)', [
  [
    'Search',
    () =>
      inForm(
        <SearchAddress
          aemData={texts}
          onSelectedAddressChanged={tell}
          onSaveAddressFutureCheckChanged={tell}
          onPressSwitchToManualAddress={tell}
        />,
      ),
  ],
  [
    'By hand',
    () =>
      inForm(
        <BillingAddressForm
          aemData={texts}
          onBillingAddressFormCompletion={tell}
          onPressBackToSearchAddress={tell}
        />,
      ),
  ],
  [
    'By postcode',
    () =>
      inForm(
        <FindAddress
          aemData={{ ...texts, enableExperianSearch: true }}
          onBillingAddressFormCompletion={tell}
        />,
      ),
  ],
  ['Date of birth', BirthDate],
]);
