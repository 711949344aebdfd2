import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { showToast } from '@/common/errors/toasts';
import type { RootState } from '@/common/store/stateAccess';
import { SuccessCard } from '@/components/cards/SuccessCard';
import { Header } from '@/components/header/Header';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { AppLoader } from '@/components/modal/AppLoader';
import { Modal } from '@/components/modal/Modal';
import { fetchDynamicFormContentRequest } from '@/content/aemMinor';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { submitDynamicFormDataIdle, submitDynamicFormDataRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/useRequestOutcome';
import { Theme } from '@/theme/palette';
import { DynamicForm } from './form/DynamicForm';
import { findFormContainer } from './form/formContent';
import { receiverOf, toFormData } from './form/formRules';

interface DynamicFormScreenProps {
  navigation: Navigation;
  /** `url` is the address of the page that holds the form. */
  route: { params?: { url?: string } };
}

/** A form that its editor has made in the content, such as the one that ends a contract. */
export function DynamicFormScreen({ navigation, route }: DynamicFormScreenProps) {
  const { url } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const page = useSelector(({ aemMinor }: RootState) => aemMinor.dynamicFormData);
  const [step, setStep] = useState<'filling' | 'sending' | 'sent'>('filling');
  // The record may still hold the form that was opened before this one.
  const isOwn = page.payload === url;
  const container = isOwn && page.status === 'success' ? findFormContainer(page.data) : null;
  const hasNoForm = isOwn && !container && (page.status === 'success' || page.status === 'failure');

  const fetchForm = () => {
    if (url) dispatch(fetchDynamicFormContentRequest(url));
  };
  useEffect(fetchForm, [url]);
  useEffect(() => {
    dispatch(submitDynamicFormDataIdle());
  }, []);

  const send = useRequestOutcome(({ apiUser }) => apiUser.submitDynamicForm, {
    onSuccess: () => setStep('sent'),
    onFailure: ({ message }) => {
      setStep('filling');
      showToast(message || t('somethingWentWrong'));
    },
    idle: submitDynamicFormDataIdle,
  });
  const leave = () => moveTo(navigation, 'back');
  /** A second press, while the pop-up still goes away, would leave the next page too. */
  const closeResult = () => {
    if (step !== 'sent') return;
    setStep('filling');
    leave();
  };

  return (
    <View style={styles.screen}>
      <Header showBack title={container?.formName ?? ''} navigation={navigation} onBackPress={leave} />
      <View style={styles.body}>
        {container && (
          <DynamicForm
            container={container}
            navigation={navigation}
            onSubmit={(values) => {
              if (step !== 'filling') return;
              setStep('sending');
              send(
                submitDynamicFormDataRequest({
                  url: receiverOf(container),
                  data: toFormData(container, values),
                }),
              );
            }}
          />
        )}
        {hasNoForm && <BrokenPage onTryAgain={fetchForm} />}
        {(step === 'sending' || (isOwn && page.status === 'loading')) && <AppLoader />}
      </View>
      <Modal isVisible={step === 'sent'} onBackdropPress={closeResult} onBackButtonPress={closeResult}>
        <SuccessCard
          title={container?.formSuccess?.formSuccessLabel}
          description={container?.formSuccess?.formSuccessDescription}
          showNavigationButton
          navigationButtonTitle={container?.formSuccess?.formSuccessCTA}
          onPressNavigationButton={closeResult}
        />
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.monochromeColors.white },
  body: { flex: 1 },
});
