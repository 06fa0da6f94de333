import type { Ref } from 'react';

export interface HiddenPageHandle {
  inject(script: string): void;
  /** Loads the component’s `url` again. */
  reset(): void;
}

interface LoadFailure {
  code: string;
  description: string;
}

/**
 * Props of a component that loads a web page invisibly. The app runs scripts in the page, and the
 * page posts messages to the app.
 */
export interface HiddenPageProps {
  ref?: Ref<HiddenPageHandle>;
  url: string;
  /**
   * `address` is the URL of the page that posted the message. Check it before you trust the
   * message.
   */
  onMessage(text: string, address: string): void;
  onLoaded(address: string): void;
  /**
   * Called when `url` is loaded again because the system had ended the page’s process. That can
   * happen while the app is in the background.
   */
  onRestart?(): void;
  onFailed(failure: LoadFailure): void;
  onHttpError(status: number): void;
}
