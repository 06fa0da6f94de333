import { BALLOON_HEIGHT, BALLOON_WIDTH, createBalloons, placeBalloon } from './balloons';

const balloons = createBalloons();

// All cases use the same balloons, because the screen can be rotated or unfolded during the game.
test.each([
  [320, 568, 20],
  [390, 844, 47],
  [820, 1180, 24],
  [844, 390, 0],
])('places sixteen balloons evenly on a screen of %i by %i points', (width, height, top) => {
  const places = balloons.map(balloon => placeBalloon(balloon, { width, height, top }));
  expect(places).toHaveLength(16);
  // Each balloon has a random deviation of up to 15 points.
  const expectNear = (value = 0, place = 0) =>
    expect(Math.abs(value - place)).toBeLessThanOrEqual(15);
  const [first, seventh, last] = [places[0], places[6], places[15]];
  const free = height - top - BALLOON_HEIGHT;
  expectNear(first?.x, width / 8 - BALLOON_WIDTH / 2);
  expectNear(first?.y, top + free / 8);
  expectNear(seventh?.x, (5 * width) / 8 - BALLOON_WIDTH / 2);
  expectNear(seventh?.y, top + (3 * free) / 8);
  expectNear(last?.x, (7 * width) / 8 - BALLOON_WIDTH / 2);
  expectNear(last?.y, top + (7 * free) / 8);
});
