/**
 * What the first screen stands on. In a browser it runs while the protected store opens; whatever
 * is missing here runs later, with the app.
 */
export { NavigationContainer } from '@react-navigation/native';
export { createNativeStackNavigator } from '@react-navigation/native-stack';
export { default as axios } from 'axios';
export { createInstance } from 'i18next';
export { makeAutoObservable } from 'mobx';
export { observer } from 'mobx-react-lite';
export { AppRegistry, ScrollView, TextInput, TouchableOpacity } from 'react-native';
export { useAnimatedStyle } from 'react-native-reanimated';
export { SafeAreaProvider } from 'react-native-safe-area-context';
