import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { I18nextProvider } from 'react-i18next';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { describeFailure } from '@/core/api/describeFailure';
import { queryClient } from '@/core/api/queryClient';
import { i18n } from '@/core/i18n';
import { DeepLinkConfig } from '@/core/navigation/links';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useBrowserHistory } from '@/core/navigation/useBrowserHistory';
import { useFocusReturn } from '@/core/navigation/useFocusReturn';
import { persistor, store } from '@/core/store';
import { loadFonts } from '@/device/fonts';
import { AlertHost } from '@/ui/alert';
import { LeavingQuestion } from '@/ui/leaving/LeavingQuestion';
import { NoInternetModal } from '@/ui/NoInternetModal';
import { OverlayHost } from '@/ui/OverlayHost';
import { SnackbarHost } from '@/ui/snackbar';
import { MainNavigation } from './navigation/MainNavigation';
import { useConnection } from './useConnection';
import { useIncomingLinks } from './useIncomingLinks';
import { useRoleCheck } from './useRoleCheck';
import { useSessionExpiry } from './useSessionExpiry';
import { useWorksOffline } from './useWorksOffline';

// Where they are late, the texts stand in another font until then.
loadFonts().catch((problem) => console.warn('Fonts not loaded yet:', describeFailure(problem)));

const documentTitle = {
  formatter: (options?: { title?: string }) => (options?.title ? `${options.title} · Zentrovia` : 'Zentrovia'),
};

export function App() {
  const { connected, retry } = useConnection();
  const worksOffline = useWorksOffline();
  useSessionExpiry();
  useRoleCheck();
  useIncomingLinks();
  useBrowserHistory();
  useFocusReturn();

  return (
    <NavigationContainer ref={navigationRef} linking={DeepLinkConfig} documentTitle={documentTitle}>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <I18nextProvider i18n={i18n}>
            <QueryClientProvider client={queryClient}>
              <SafeAreaProvider>
                <OverlayHost>
                  <MainNavigation />
                  <NoInternetModal modalVisible={!connected && !worksOffline} onRetry={retry} />
                  <LeavingQuestion />
                  <AlertHost />
                </OverlayHost>
                <SnackbarHost />
              </SafeAreaProvider>
            </QueryClientProvider>
          </I18nextProvider>
        </PersistGate>
      </Provider>
    </NavigationContainer>
  );
}
