import { getAppMediaUrl } from '@/core/appMedia';

export const getMascotUrl = (name: 'pimmo-party' | 'pimmo-walking') => getAppMediaUrl(name);
