import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';

/** One text on a page, with the libraries that the app needs at start: what the bench measures the app against. */
const saga = createSagaMiddleware();
const store = configureStore({ reducer: (state: object = {}) => state, middleware: () => [saga] as never });
const client = new ApolloClient({ link: new HttpLink({ uri: '/' }), cache: new InMemoryCache() });
i18next.use(initReactI18next).init({ lng: 'en', resources: { en: { translation: { Next: 'Hello' } } } });
const Stack = createNativeStackNavigator();

const Hello = () => (
  <Animated.View>
    <Text>{i18next.t('Next')}</Text>
  </Animated.View>
);

registerRootComponent(() => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <View style={{ flex: 1 }}>
        <NavigationContainer>
          <Provider store={store}>
            <ApolloProvider client={client}>
              <Stack.Navigator>
                <Stack.Screen name="HELLO" component={Hello} />
              </Stack.Navigator>
            </ApolloProvider>
          </Provider>
        </NavigationContainer>
      </View>
    </SafeAreaProvider>
  </GestureHandlerRootView>
));
