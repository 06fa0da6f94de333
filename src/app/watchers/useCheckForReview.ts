import { useEffect } from 'react';
import { now } from '@/core/clock';
import { APP_OPENS_KEY, REVIEW_REQUESTED_KEY } from '@/core/storageKeys';
import { readTexts } from '@/core/storedState';
import { askForReview } from '@/platform/review';
import { storage } from '@/platform/storage';
import { countAppOpen, mayAskAgain } from './rules/reviewPrompt';

const readOpens = () => readTexts(storage.get(APP_OPENS_KEY)).filter(time => Date.parse(time) > 0);

function requestReview() {
  const time = new Date(now());
  if (!mayAskAgain(storage.get(REVIEW_REQUESTED_KEY), time)) return;
  askForReview().catch(() => {});
  storage.set(REVIEW_REQUESTED_KEY, time.toString());
}

/** Counts the starts of the app, and asks frequent users for a review. */
export function useCheckForReview() {
  useEffect(() => {
    const { opens, asks } = countAppOpen(readOpens(), new Date(now()));
    storage.set(APP_OPENS_KEY, JSON.stringify(opens));
    if (asks) requestReview();
  }, []);
}
