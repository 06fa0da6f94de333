import { Fragment } from 'react';

/** Plays the sounds of the celebrations. */
export const SoundProvider = Fragment;
