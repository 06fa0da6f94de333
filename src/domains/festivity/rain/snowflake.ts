const middle = { x: 10.5, y: 14.5 };

/** Outline of the upper half of one arm of the snowflake. This arm points to the right. */
const side = [
  [3.6, 2.1],
  [5, 1.2],
  [8.2, 1.2],
  [10.8, 5.7],
  [12.6, 4.7],
  [10.6, 1.2],
  [15.3, 1.2],
  [16.5, 0],
] as const;
const arm = [...side.map(([x, y]) => [x, -y] as const), ...side.slice(1, -1).reverse()];

const outline = [0, 1, 2, 3, 4, 5].flatMap(turn => {
  const [cos, sin] = [Math.cos((turn * Math.PI) / 3), Math.sin((turn * Math.PI) / 3)];
  return arm.map(([x, y]) => [middle.x + x * cos - y * sin, middle.y + x * sin + y * cos]);
});
const hole = `M${middle.x - 1.8} ${middle.y}a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0-3.6 0Z`;

/**
 * Snowflake with six arms around a hole. `reach` is how far the arms extend beyond the drawing
 * area, as a share of the area's longer side.
 */
export const snowflake = {
  path: `M${outline.map(([x, y]) => `${x?.toFixed(1)} ${y?.toFixed(1)}`).join('L')}Z${hole}`,
  srcWidth: 21,
  srcHeight: 29,
  origin: middle,
  reach: 0.1,
};
