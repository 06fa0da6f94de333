/**
 * Notification channel of Android, which groups notifications of one kind. The guest can change its
 * sound and importance in the system’s settings.
 */
export interface Channel {
  id: string;
  name: string;
  /** Name of a sound file that the native projects contain. */
  sound: string;
}

/**
 * Shows notifications that the app creates itself. The adapter `permissions` prompts for the
 * permission to show them.
 */
export interface Notifications {
  /** Creates a notification channel unless it exists. Does nothing on iOS. */
  createChannel(channel: Channel): Promise<void>;
  /**
   * Shows a notification, which opens the app when it is pressed. Does nothing if the guest hasn’t
   * allowed notifications.
   */
  post(notice: { title: string; body: string; channelId: string }): Promise<void>;
  /**
   * Returns the token with which the operator can send push notifications to this phone. It is
   * empty in builds without Firebase.
   */
  getPushToken(): Promise<string>;
}
