import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Names the screen in the browser's tab and history. */
export function usePageTitle(title: string | undefined) {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}
