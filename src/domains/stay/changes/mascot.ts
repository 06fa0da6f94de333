import { getAppMediaUrl } from '@/core/appMedia';

/** Returns the URL of an animation of the mascot. */
export const getMascotUrl = (name: 'pimmo-party' | 'pimmo-walking') => getAppMediaUrl(name);
