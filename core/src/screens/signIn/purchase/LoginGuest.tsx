import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, Text, View } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';
import { Touchable } from '@/components/buttons/Touchable';
import { MessageCard } from '@/components/cards/MessageCard';
import { TEST_IDS } from '@/components/testIds';
import type { LoginValues, MessageCardInfo } from '@/screens/signIn/login/UserLogin';
import { loginFormReskin, loginFormStyles } from '@/screens/signIn/loginFormStyles';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { GuestForm, type GuestValues } from './GuestForm';
import { LoginForm } from './LoginForm';
import { linkLook, purchaseLoginStyles as styles } from './purchaseLoginStyles';

interface LoginGuestProps {
  /** The login block of the login page. */
  aemContent: Dynamic;
  onLoginSubmitPress(values: LoginValues): void;
  onGuestSubmitPress(values: GuestValues): void;
  onForgotPasswordPress(): void;
  onRegisterPress(): void;
  msgCardRequiredInfo?: MessageCardInfo;
  /** The card has faded, or says nothing any more. */
  callbackClearMsgCardInfo(): void;
}

/** A link of a few words stays on one line. */
const UNBROKEN = '\u00a0';

type Tab = 'guest' | 'existing';

/** Two ways through a purchase: with an account, or as a guest. Changing the tab begins the other form anew. */
export function LoginGuest({
  aemContent,
  onLoginSubmitPress,
  onGuestSubmitPress,
  onForgotPasswordPress,
  onRegisterPress,
  msgCardRequiredInfo,
  callbackClearMsgCardInfo,
}: LoginGuestProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const [current, setCurrent] = useState<Tab>('existing');
  const texts = aemContent ?? {};

  const tabs: [tab: Tab, label: string, id: string][] = [
    ['guest', texts.guestTabLabel || t('guest'), TEST_IDS.LOGINGUEST_LABEL_GUESTTAB],
    ['existing', texts.loginTabLabel || t('logIn'), TEST_IDS.LOGINGUEST_LABEL_LOGINTAB],
  ];
  const [question, link] =
    current === 'guest'
      ? [texts.extraBlockGuestText, texts.extraBlockGuestLinkText]
      : [texts.extraBlockLoginText, texts.extraBlockLoginLinkText];

  return (
    <View style={loginFormStyles.container}>
      <View role="tablist" style={loginFormStyles.tabs}>
        {tabs.map(([tab, label, id]) => {
          const isActive = tab === current;
          return (
            <Touchable
              key={tab}
              role="tab"
              aria-selected={isActive}
              onPress={() => {
                Keyboard.dismiss();
                setCurrent(tab);
                // What went wrong on the other tab says nothing about this one.
                callbackClearMsgCardInfo();
              }}
              style={[
                loginFormStyles.tab,
                isActive && loginFormStyles.activeTab,
                isActive && reskin(ReskinTypes.border, loginFormReskin.activeTab),
              ]}
            >
              <Text
                testID={id}
                style={[
                  loginFormStyles.tabText,
                  isActive && loginFormStyles.activeTabText,
                  reskin(ReskinTypes.font, loginFormReskin[isActive ? 'activeTabText' : 'text']),
                ]}
              >
                {label}
              </Text>
            </Touchable>
          );
        })}
      </View>
      {msgCardRequiredInfo && (
        <MessageCard
          {...msgCardRequiredInfo}
          showRightIcon={false}
          onHideMessageCardCallback={callbackClearMsgCardInfo}
          style={loginFormStyles.card}
        />
      )}
      <View style={loginFormStyles.fields}>
        {current === 'guest' ? (
          <GuestForm texts={texts} onSubmit={onGuestSubmitPress} />
        ) : (
          <LoginForm
            texts={texts}
            onSubmit={onLoginSubmitPress}
            onForgotPasswordPress={onForgotPasswordPress}
          />
        )}
      </View>
      <Touchable role="link" onPress={onRegisterPress} style={styles.registerLine}>
        <Text
          testID={TEST_IDS.LOGINGUEST_LABEL_REGISTERLINK}
          style={[
            loginFormStyles.registerText,
            reskin(ReskinTypes.font, loginFormReskin.text),
            styles.registerText,
          ]}
        >
          {`${question || t('newHere')} `}
          <Text testID={TEST_IDS.LOGINGUEST_LABEL_GUESTLINK} style={linkLook(reskin)}>
            {(link || t('createAccount')).replaceAll(' ', UNBROKEN)}
          </Text>
        </Text>
      </Touchable>
    </View>
  );
}
