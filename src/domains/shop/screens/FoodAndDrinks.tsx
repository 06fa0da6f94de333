import { CalmPage } from '@/app/components/CalmPage';

export const FoodAndDrinks = () => (
  <CalmPage title="app.park.foodAndDrinks" illustration="enjoy" closes />
);
