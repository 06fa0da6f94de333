/**
 * Android’s settings for one kind of notification. The guest can change them in the system’s
 * settings.
 */
export interface Channel {
  id: string;
  name: string;
  /** Name of a sound file in the native projects. */
  sound: string;
}

/**
 * Notifications that the app shows itself. The adapter `permissions` prompts for the permission.
 */
export interface Notifications {
  /** Creates the channel unless it exists. Does nothing on iOS. */
  createChannel(channel: Channel): Promise<void>;
  /**
   * Shows a notification, which opens the app when it is pressed. Does nothing without permission.
   */
  post(notice: { title: string; body: string; channelId: string }): Promise<void>;
  /**
   * Returns the token for push notifications to this phone. It is empty in builds without Firebase.
   */
  getPushToken(): Promise<string>;
}
