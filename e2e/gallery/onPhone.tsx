import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';

const Stack = createNativeStackNavigator();

/** A whole screen as a state of a gallery. Where it wants to go is said in the console. */
export const onPhone = (Screen: ComponentType<Dynamic>, params?: object) => () => (
  <View style={{ height: 780, borderWidth: 1, borderColor: '#ddd' }}>
    <NavigationContainer onUnhandledAction={(action) => console.info('navigates', JSON.stringify(action))}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="shown" component={Screen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);
