import { NavigationContainer } from '@react-navigation/native'
import { FlashList } from '@shopify/flash-list'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { Text, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import Animated from 'react-native-reanimated'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { createStackNavigator } from '../src/navigation/createStackNavigator'

const Stack = createStackNavigator()
const client = new QueryClient()
const rows = Array.from({ length: 5000 }, (_, index) => index)

/** A list as long as the longest of the real app, with nothing in its rows. */
const Rows = () => (
  <View testID="ready" style={{ flex: 1 }}>
    <FlashList data={rows} renderItem={({ item }) => <Text style={{ height: 120 }}>{item}</Text>} />
  </View>
)

export const EmptyApp = () => (
  <SafeAreaProvider>
    <KeyboardProvider>
      <QueryClientProvider client={client}>
        <GestureHandlerRootView>
          <NavigationContainer>
            <Animated.View style={{ flex: 1 }}>
              <Stack.Navigator>
                <Stack.Screen name="Root" component={Rows} />
              </Stack.Navigator>
            </Animated.View>
          </NavigationContainer>
        </GestureHandlerRootView>
      </QueryClientProvider>
    </KeyboardProvider>
  </SafeAreaProvider>
)
