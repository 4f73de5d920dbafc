import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { type PushMessage, push } from '@/device/push';
import { updateTopics } from './topics';

// Messages may be personal: the log says that one came, never what it holds.

async function onMessageReceived({ notification, data = {} }: PushMessage) {
  try {
    await push?.show({
      title: notification?.title ?? 'Default Title',
      text: notification?.body ?? 'Default Message',
      imageUrl: notification?.android?.imageUrl,
      data,
    });
  } catch (problem) {
    console.warn('Error showing a notification:', describeFailure(problem));
  }
}

// Set while this file loads: the phone may start the app without any screen, only to hand over a message.
push?.setBackgroundHandler((message) => {
  console.log('Background Notification');
  // The phone itself shows a message that has a notification part.
  return message.notification ? Promise.resolve() : onMessageReceived(message);
});

async function requestUserPermission() {
  if (!push) return;
  try {
    const allowed = await push.requestPermission();
    console.log('Authorization status:', allowed ? 'authorized' : 'denied');
    if (allowed) console.log('Notification channel created: ', (await push.createChannel()) ? 'Yes' : 'Already exists');
  } catch (problem) {
    console.warn('Error requesting notification permissions:', describeFailure(problem));
  }
}

function listen() {
  if (!push) return;
  const handlers = [
    push.onMessage((message) => {
      console.log('Foreground Notification');
      onMessageReceived(message);
    }),
    push.onOpened((from) => console.log(`Notification opened the app from ${from} state`)),
  ];
  return () => {
    for (const remove of handlers) remove();
  };
}

let holders = 0;
let stopListening: (() => void) | undefined;

/** Several home screens can be mounted at once; a message is shown once all the same. */
function hold() {
  requestUserPermission();
  if (holders === 0) stopListening = listen();
  holders += 1;
  return () => {
    holders -= 1;
    if (holders === 0) stopListening?.();
  };
}

/** For a home screen: shows what is pushed while the app is open, and keeps the device on its account's topics. */
export function useNotificationController() {
  useEffect(hold, []);
  useFocusEffect(
    useCallback(() => {
      updateTopics();
    }, []),
  );
}
