/** Asks the store for its own review prompt. Whether one shows is the store's decision. */
export type AskForReview = () => Promise<void>;
