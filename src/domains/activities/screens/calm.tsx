import { CalmPage } from '@/app/components/CalmPage';

export const FormConfirmation = () => <CalmPage closes />;
export const ActivitiesPage = () => (
  <CalmPage title="app.park.funAndEntertainment" illustration="experience" closes />
);
