/** How Android shows and sounds a kind of notice. The guest can change it in the settings. */
export interface Channel {
  id: string;
  name: string;
  /** A file that the native projects hold. */
  sound: string;
}

/** Notices that the app posts by itself. Whether it may is a matter of `permissions`. */
export interface Notifications {
  /** Once more is no second one. Only Android has them. */
  createChannel(channel: Channel): Promise<void>;
  /** A press opens the app. Nothing happens, and nothing fails, without the right to it. */
  post(notice: { title: string; body: string; channelId: string }): Promise<void>;
  /** By which the operator's push service reaches this phone; empty in a build without it. */
  getPushToken(): Promise<string>;
}
