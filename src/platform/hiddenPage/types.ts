import type { Ref } from 'react';

export interface HiddenPageHandle {
  /** Runs a script in the page that shows. */
  inject(script: string): void;
  /** Loads the page's first address again. */
  reset(): void;
}

interface LoadFailure {
  /** The platform's own code and words. */
  code: string;
  description: string;
}

/** A web page of 1 by 1 point, driven by scripts and heard through the texts that it posts. */
export interface HiddenPageProps {
  ref?: Ref<HiddenPageHandle>;
  url: string;
  /** `address` is the page's own at that moment: who posts matters as much as what. */
  onMessage(text: string, address: string): void;
  onLoaded(address: string): void;
  /** The phone had ended the page, as it does while the app rests. Its first address loads anew. */
  onRestart?(): void;
  onFailed(failure: LoadFailure): void;
  onHttpError(status: number): void;
}
