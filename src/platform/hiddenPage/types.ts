import type { Ref } from 'react';

export interface HiddenPageHandle {
  /** Runs a script in the loaded page. */
  inject(script: string): void;
  /** Loads `url` again. */
  reset(): void;
}

interface LoadFailure {
  /** Error code and message of the platform. */
  code: string;
  description: string;
}

/** Loads a web page invisibly. Scripts control the page, and it answers with posted messages. */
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
   * Called when `url` loads again because the system had ended the page. This happens while the app
   * is in the background.
   */
  onRestart?(): void;
  onFailed(failure: LoadFailure): void;
  onHttpError(status: number): void;
}
