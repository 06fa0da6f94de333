import { GradientIcon } from '@/ui/effects/GradientIcon';
import { getIconSize, type ProgressStep } from './ProgressSteps';

const icons = {
  /** Arrow that points out of a door. */
  logout: {
    box: 18,
    path:
      'M7 1H4a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h3a1 1 0 0 0 0-2H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1h3a1 1 0 0 0 0-2Z' +
      'M7 8h6.6l-2.3-2.3a1 1 0 0 1 1.4-1.4l4 4a1 1 0 0 1 0 1.4l-4 4a1 1 0 0 1-1.4-1.4L13.6 10H7a1 1 0 0 1 0-2Z',
  },
  /** Arrow that points into a door. */
  login: {
    box: 46,
    path:
      'M24 4h11a7 7 0 0 1 7 7v24a7 7 0 0 1-7 7H24a2 2 0 0 1 0-4h11a3 3 0 0 0 3-3V11a3 3 0 0 0-3-3H24a2 2 0 0 1 0-4Z' +
      'M6 21h18.2l-5.6-5.6a2 2 0 0 1 2.8-2.8l9 9a2 2 0 0 1 0 2.8l-9 9a2 2 0 0 1-2.8-2.8l5.6-5.6H6a2 2 0 0 1 0-4Z',
  },
  profile: {
    box: 24,
    path:
      'M12 2a5 5 0 1 1 0 10a5 5 0 0 1 0-10ZM12 4a3 3 0 1 0 0 6a3 3 0 0 0 0-6Z' +
      'M12 14c5 0 9 2.7 9 6.3V21a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-.7C3 16.7 7 14 12 14ZM12 16c-3.7 0-6.5 1.7-6.9 4h13.8c-.4-2.3-3.2-4-6.9-4Z',
  },
  bookings: {
    box: 60,
    path:
      'M21 14v-3a6 6 0 0 1 6-6h6a6 6 0 0 1 6 6v3h9a7 7 0 0 1 7 7v26a7 7 0 0 1-7 7H12a7 7 0 0 1-7-7V21a7 7 0 0 1 7-7Z' +
      'M25 14h10v-3a2 2 0 0 0-2-2h-6a2 2 0 0 0-2 2Z' +
      'M12 18a3 3 0 0 0-3 3v26a3 3 0 0 0 3 3h36a3 3 0 0 0 3-3V21a3 3 0 0 0-3-3Z' +
      'M17 18h4v32h-4ZM39 18h4v32h-4Z',
  },
};

/** Returns a step with an icon that is grey until the step is completed. */
export function iconStep(id: keyof typeof icons): ProgressStep {
  const { box, path } = icons[id];
  const icon = { size: getIconSize(), path, originalIconViewbox: { width: box, height: box } };
  return {
    id,
    start: <GradientIcon {...icon} state="disabled" />,
    end: <GradientIcon {...icon} state="active" />,
  };
}
