import type { ImageRequireSource } from 'react-native';
import type { BrandCode } from '@/core/brand';

export type IllustrationName =
  | 'hand'
  | 'booking'
  | 'bookingKey'
  | 'discover'
  | 'enjoy'
  | 'experience'
  | 'location'
  | 'notifications'
  | 'done'
  | 'sound'
  | 'microphone';

export type Illustrations = Record<IllustrationName, ImageRequireSource>;

/** Illustrations by brand. The dark ones show the same scenes in the evening. */
export const allIllustrations: Record<BrandCode, Record<'light' | 'dark', Illustrations>> = {
  TVK: {
    light: {
      hand: require('@/assets/illustrations/tvk-light/hand.svg'),
      booking: require('@/assets/illustrations/tvk-light/booking.svg'),
      bookingKey: require('@/assets/illustrations/tvk-light/booking-key.svg'),
      discover: require('@/assets/illustrations/tvk-light/discover.svg'),
      enjoy: require('@/assets/illustrations/tvk-light/enjoy.svg'),
      experience: require('@/assets/illustrations/tvk-light/experience.svg'),
      location: require('@/assets/illustrations/tvk-light/location.svg'),
      notifications: require('@/assets/illustrations/tvk-light/notifications.svg'),
      done: require('@/assets/illustrations/tvk-light/done.svg'),
      sound: require('@/assets/illustrations/tvk-light/sound.svg'),
      microphone: require('@/assets/illustrations/tvk-light/microphone.svg'),
    },
    dark: {
      hand: require('@/assets/illustrations/tvk-dark/hand.svg'),
      booking: require('@/assets/illustrations/tvk-dark/booking.svg'),
      bookingKey: require('@/assets/illustrations/tvk-dark/booking-key.svg'),
      discover: require('@/assets/illustrations/tvk-dark/discover.svg'),
      enjoy: require('@/assets/illustrations/tvk-dark/enjoy.svg'),
      experience: require('@/assets/illustrations/tvk-dark/experience.svg'),
      location: require('@/assets/illustrations/tvk-dark/location.svg'),
      notifications: require('@/assets/illustrations/tvk-dark/notifications.svg'),
      done: require('@/assets/illustrations/tvk-dark/done.svg'),
      sound: require('@/assets/illustrations/tvk-dark/sound.svg'),
      microphone: require('@/assets/illustrations/tvk-dark/microphone.svg'),
    },
  },
  ORX: {
    light: {
      hand: require('@/assets/illustrations/orx-light/hand.svg'),
      booking: require('@/assets/illustrations/orx-light/booking.svg'),
      bookingKey: require('@/assets/illustrations/orx-light/booking-key.svg'),
      discover: require('@/assets/illustrations/orx-light/discover.svg'),
      enjoy: require('@/assets/illustrations/orx-light/enjoy.svg'),
      experience: require('@/assets/illustrations/orx-light/experience.svg'),
      location: require('@/assets/illustrations/orx-light/location.svg'),
      notifications: require('@/assets/illustrations/orx-light/notifications.svg'),
      done: require('@/assets/illustrations/orx-light/done.svg'),
      sound: require('@/assets/illustrations/orx-light/sound.svg'),
      microphone: require('@/assets/illustrations/orx-light/microphone.svg'),
    },
    dark: {
      hand: require('@/assets/illustrations/orx-dark/hand.svg'),
      booking: require('@/assets/illustrations/orx-dark/booking.svg'),
      bookingKey: require('@/assets/illustrations/orx-dark/booking-key.svg'),
      discover: require('@/assets/illustrations/orx-dark/discover.svg'),
      enjoy: require('@/assets/illustrations/orx-dark/enjoy.svg'),
      experience: require('@/assets/illustrations/orx-dark/experience.svg'),
      location: require('@/assets/illustrations/orx-dark/location.svg'),
      notifications: require('@/assets/illustrations/orx-dark/notifications.svg'),
      done: require('@/assets/illustrations/orx-dark/done.svg'),
      sound: require('@/assets/illustrations/orx-dark/sound.svg'),
      microphone: require('@/assets/illustrations/orx-dark/microphone.svg'),
    },
  },
};
