import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { userEnum } from '@/core/constants';
import { resetTo } from '@/core/navigation/navigationRef';
import type { RouteParams } from '@/core/navigation/routes';
import { auth_service, type UserDetails } from '@/core/session';
import {
  getInstituteDataByCustomUrl,
  getStudentDataByCustomUrl,
  getUserDataByCustomUrl,
} from '@/core/session/profiles';
import type { PostToPage } from '@/device/WebPage';
import { commandOf, isOwnPage, sessionMessage } from './rules';

async function getUserData({ customUrl: ownUrl, candidateCustomUrl, type, userId }: UserDetails) {
  const customUrl = ownUrl || candidateCustomUrl;
  if (type === userEnum.INSTITUTE) return getInstituteDataByCustomUrl(customUrl, userId);
  if (type === userEnum.CANDIDATE) return getStudentDataByCustomUrl(customUrl);
  return getUserDataByCustomUrl({ customUrl, type });
}

/** The routes of the screen's own navigator and of those around it. */
function routesInReach(navigation: NavigationProp<RouteParams>) {
  const routes: string[] = [];
  for (
    let navigator: NavigationProp<RouteParams> | undefined = navigation;
    navigator;
    navigator = navigator.getParent()
  ) {
    routes.push(...navigator.getState().routeNames);
  }
  return routes;
}

const goToHome = () => setTimeout(() => resetTo('HomeBase'), 300);

/** Tells a shown page who is signed in, and does what the page asks for. */
export function useWebPage(url: string) {
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  const [loading, setLoading] = useState(true);

  async function userDatanew(post: PostToPage) {
    try {
      const user = await auth_service.getUserDetails();
      const profile = user && (await getUserData(user))?.body;
      if (!profile || Object.keys(profile).length === 0) return;
      // The page's own scripts need a moment after the load before they listen.
      setTimeout(() => post(JSON.stringify(sessionMessage(user, profile))), 1000);
    } catch (problem) {
      console.warn('Page not told who is signed in:', describeFailure(problem));
    }
  }

  function handleLoadEnd(post: PostToPage) {
    setLoading(false);
    if (isOwnPage(url)) userDatanew(post);
  }

  async function handleMessage(message: string, sender: string) {
    if (!isOwnPage(sender)) return;
    try {
      const signedIn = (await auth_service.getUserDetails()) !== null;
      const command = commandOf(message, { signedIn, routes: routesInReach(navigation) });
      if (command === 'goToHome') goToHome();
      else if (command) navigation.dispatch(command);
    } catch (problem) {
      console.warn('Command of a page not done:', describeFailure(problem));
    }
  }

  return { loading, handleLoadEnd, handleMessage, goBack: navigation.goBack };
}
