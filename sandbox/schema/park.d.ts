export interface Operations {
  appSettings: {  };
  parks: { cultureCode: string };
  park: { parkCode: string; cultureCode: string };
  unitTypes: { parkCode: string; cultureCode: string; brand: 'TVK' | 'ORX' };
  facilities: { parkCode: string; cultureCode: string };
  mapMetaData: { parkCode?: string | null; countryCode: string };
  units: { parkCode?: string | null };
  accoGeo: { parkCode: string; accommodationNumber: string; unitTypeIndicator: 'BUNGALOW' | 'CAMPING' };
  promoServices: { parkCode?: string | null; cultureCode: string };
  guides: { parkCode: string; cultureCode: string };
  poi: { parkCode?: string | null; cultureCode: string };
  activities: { parkCode?: string | null; cultureCode: string; date: string; numberOfDays: number };
  activityMeta: { reservationId: string; cultureCode: string };
  facilityMeta: { reservationId: string; cultureCode: string };
  facilityBookingAvailability: { reservationId: string; dateFrom: string; dateTill: string };
  bikeRentalAvailability: { parkCode: string; cultureCode: string; startDate: string; endDate: string };
  bikeRentalAccessoriesAvailability: { parkCode: string; cultureCode: string; startDate: string; endDate: string };
  facilityMenus: { parkCode?: string | null; restaurantId: string; cultureCode: string };
  restaurantInfo: { restaurantId: string; cultureCode: string };
  tableAvailability: { restaurantId: string; date: string; guests: number };
  shopCategories: { cultureCode: string; shopId: string };
  shopProductsOfCategory: { cultureCode: string; shopId: number; categoryId: number; offset: number; limit: number };
  shopProducts: { cultureCode: string; shopId: number; offset: number; limit: number };
  shopProductOptions: { cultureCode: string; shopId: number; productId: number };
  shopProductCombinations: { cultureCode: string; shopId: number; productId: number };
  shopSettings: { shopId: number };
  shopAvailability: { shopId: number; type: string };
  wish: { slug: string };
  bookFacility: { bookRequest: FacilityBookRequest; languageCode?: 'danish' | 'dutch' | 'english' | 'french' | 'german' | null };
  bookActivity: { bookRequest: ActivityBookRequest; languageCode?: 'danish' | 'dutch' | 'english' | 'french' | 'german' | null };
  createBikeOrder: { orderRequest: CreateBikeOrderRequest };
  blockTable: { blockRequest: BlockRequest };
  bookTable: { bookRequest: BookRequest; languageCode?: string | null };
  shopPostOrder: { order: ShopOrderRequest; shopId?: string | null; cultureCode?: string | null; parkCode?: string | null };
  postWish: { variables: PostWishRequest };
  postWishReply: { variables: PostWishReplyRequest };
  postFeedback: { request: PostFeedbackRequest };
}

export interface FacilityBookRequest {
  reservationId: string;
  fromDate: number;
  tillDate: number;
  bookerName: string;
  remarks?: string | null;
  email: string;
  phoneNumber: string;
}

export interface ActivityBookRequest {
  customer: ActivityBookCustomer;
  eventId: string;
  participants: Record<string, { id: number; lastName?: string }>;
  remarks?: string | null;
}

export interface ActivityBookCustomer {
  email: string;
  lastName: string;
  postalCode: string;
  phoneMobile: string;
}

export interface CreateBikeOrderRequest {
  fromDate: number;
  tillDate: number;
  name: string;
  remarks?: string | null;
  email: string;
  phoneNumber: string;
  items: Array<BikeOrderItemRequest>;
}

export interface BikeOrderItemRequest {
  id?: string | null;
  name?: string | null;
  quantity: number;
}

export interface BlockRequest {
  restaurant_id: string;
  guests: number;
  timeslot: number;
  device_id: string;
}

export interface BookRequest {
  restaurant_id: string;
  guests: number;
  timeslot: number;
  customer_lastname: string;
  customer_phone: string;
  customer_email: string;
  customer_notes?: string | null;
  additional_data?: BookAdditionalData | null;
  device_id: string;
}

export interface BookAdditionalData {
  allergens_allergens?: string | null;
  allergens_diet?: string | null;
  children_highchair?: number | null;
  children_children?: Array<BookChildren> | null;
}

export interface BookChildren {
  from: number;
  to: number;
  number: number;
}

export interface ShopOrderRequest {
  customer: ShopOrderCustomer;
  orderRows: Array<ShopOrderRow>;
  takeoutSlot: string;
  deliverMethod: string;
  totalShipping: number;
}

export interface ShopOrderCustomer {
  email: string;
  reference: string;
  billingAddress: ShopOrderBillingAddress;
}

export interface ShopOrderBillingAddress {
  firstName: string;
  mobile: string;
}

export interface ShopOrderRow {
  count: number;
  productId: number;
  attributeCombinationId?: number | null;
}

export interface PostWishRequest {
  message: string;
  parkReservation: string;
  bookingReference: string;
  arrivalDate: string;
  departureDate: string;
  accommodationNumber: string;
  forWho: string;
  mainTenant: string;
  travelCompany: string;
  isCombiBooking: boolean;
  lateWish: boolean;
}

export interface PostWishReplyRequest {
  slug: string;
  message: string;
}

export interface PostFeedbackRequest {
  actionType: string;
  message: string;
  deviceId?: string | null;
  appVersion?: string | null;
  appVersionCode?: string | null;
  appInstanceId?: string | null;
  platform?: string | null;
  osVersion?: string | null;
  isLoggedIn?: boolean | null;
  parkSelected?: string | null;
  parkReservation?: string | null;
  rating?: string | null;
  appLanguage?: string | null;
  deviceLanguage?: string | null;
  guestType?: string | null;
  activeKey?: string | null;
  hasMobileKey?: boolean | null;
  appAppearance?: string | null;
  keyShown?: string | null;
  keyReady?: string | null;
  bookingStatus?: string | null;
}
