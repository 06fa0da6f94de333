import { report } from '../reporting';
import type { AskForReview } from './types';

export const askForReview: AskForReview = async () => report('review', 'requestReview');
