import { CalmPage } from '@/app/components/CalmPage';

export const TravelCompany = () => <CalmPage title="app.reservation.companions" closes />;
export const TravelCompanyCompanion = () => <CalmPage closes />;
export const TravelCompanyBookerScreen = () => <CalmPage closes />;
export const TravelCompanyAddress = () => <CalmPage closes />;
export const Accommodation = () => (
  <CalmPage title="app.reservation.myAccommodation.title" closes />
);
export const AccommodationGallery = () => <CalmPage closes />;
export const Products = () => <CalmPage closes />;
export const ExtraDetail = () => <CalmPage closes />;
