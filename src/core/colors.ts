/** Lightens a colour such as "#00205E" by `percent`. A negative `percent` darkens it. */
export function lightenDarkenColor(color: string, percent: number) {
  const channels = [1, 3, 5].map(start => {
    const channel = Number.parseInt(color.slice(start, start + 2), 16);
    return Math.min(255, Math.round((channel * (100 + percent)) / 100));
  });
  return `#${channels.map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
}
