import { render, screen } from '@testing-library/react-native';
import * as parks from '@/records/parks';
import { Menu } from './Menu';

const prices = [{ type: 'default', price: 95 }];
const courses = [{ title: 'Sild', description: null, vega: false, prices }];
const subCategories = [{ title: null, courses, footers: [], position: null }];
const category = { title: 'Frokost', subCategories, footers: [], position: null };

test.each([
  ['DK', 'DKK 95,00'],
  ['DE', '€ 95,00'],
])('a menu from a park in %s shows prices like %s', async (country, price) => {
  const park = { id: 'PKD', address: { country } };
  jest.spyOn(parks, 'useListedPark').mockReturnValue(park as never);
  await render(<Menu category={category as never} parkCode="PKD" />);
  expect(screen.getByText(price)).toBeOnTheScreen();
});
