import { getAppMediaUrl } from '@/core/appMedia';

/** The address of a moving picture of the mascot. */
export const getMascotUrl = (name: 'pimmo-party' | 'pimmo-walking') => getAppMediaUrl(name);
