import { NavigationContainer } from '@react-navigation/native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { DeepLinkConfig } from '@/core/navigation/links';
import { navigationRef } from '@/core/navigation/navigationRef';
import { persistor, store } from '@/core/store';
import { loadFonts } from '@/device/fonts';
import { MainNavigation } from './navigation/MainNavigation';

loadFonts();

export function App() {
  return (
    <NavigationContainer ref={navigationRef} linking={DeepLinkConfig}>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <MainNavigation />
        </PersistGate>
      </Provider>
    </NavigationContainer>
  );
}
