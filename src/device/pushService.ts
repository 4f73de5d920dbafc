import {
  getInitialNotification,
  getMessaging,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  setBackgroundMessageHandler,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import notifications, { AndroidImportance, AndroidStyle, AuthorizationStatus } from 'react-native-notify-kit';

export type PushMessage = Pick<RemoteMessage, 'notification' | 'data'>;

type Notice = { title: string; text: string; imageUrl?: string; data: PushMessage['data'] };

/** Also named in firebase.json, for the messages that Android shows by itself. */
const CHANNEL_ID = 'zentrovia_001';

export const pushService = {
  /** Whether the user lets the app show notifications; the system asks only once. */
  async requestPermission() {
    const { authorizationStatus } = await notifications.requestPermission();
    return authorizationStatus >= AuthorizationStatus.AUTHORIZED;
  },
  /** Android posts on a channel, which the user can mute. False when it was there already. */
  async createChannel() {
    if (await notifications.isChannelCreated(CHANNEL_ID)) return false;
    await notifications.createChannel({
      id: CHANNEL_ID,
      name: 'Zentrovia',
      description: 'Zentrovia notifications',
      importance: AndroidImportance.HIGH,
      vibration: true,
    });
    return true;
  },
  async show({ title, text, imageUrl, data }: Notice) {
    await notifications.displayNotification({
      ...(Platform.OS === 'ios' && { id: CHANNEL_ID }),
      title,
      body: text,
      data,
      android: {
        channelId: CHANNEL_ID,
        smallIcon: 'notification_icon',
        ...(imageUrl && { largeIcon: imageUrl, style: { type: AndroidStyle.BIGPICTURE, picture: imageUrl } }),
      },
    });
  },

  onMessage: (listener: (message: PushMessage) => void) => onMessage(getMessaging(), listener),
  setBackgroundHandler: (handler: (message: PushMessage) => Promise<void>) =>
    setBackgroundMessageHandler(getMessaging(), handler),
  /** Hears of a tap that starts the app, and of those that bring it back. */
  onOpened(listener: (from: 'quit' | 'background') => void) {
    getInitialNotification(getMessaging()).then((message) => message && listener('quit'));
    return onNotificationOpenedApp(getMessaging(), () => listener('background'));
  },

  subscribe: (topic: string) => subscribeToTopic(getMessaging(), topic),
  unsubscribe: (topic: string) => unsubscribeFromTopic(getMessaging(), topic),
};
