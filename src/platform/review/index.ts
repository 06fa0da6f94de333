import * as StoreReview from 'expo-store-review';
import type { AskForReview } from './types';

export const askForReview: AskForReview = StoreReview.requestReview;
