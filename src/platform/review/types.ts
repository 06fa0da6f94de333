/** Asks the system to show its review prompt. The system decides whether it appears. */
export type AskForReview = () => Promise<void>;
