import { request } from '@/app/data/client';
import { endpointUrl } from '@/app/data/endpoints';
import { park } from '@/app/data/graphql';

const accoGeo = park(`
  query accoGeo(
    $parkCode: String!, $accommodationNumber: String!, $unitTypeIndicator: UnitTypeIndicator!
  ) {
    accoGeo(
      parkCode: $parkCode, accommodationNumber: $accommodationNumber
      unitTypeIndicator: $unitTypeIndicator
    ) { houseNumber lat lon }
  }
`);

/** Asks anew each time where a house or pitch lies. Nothing is known of an unknown number. */
export const useGetAccommodationGeoWithoutCache =
  ({ selectedParkCode }: { selectedParkCode?: string | null }) =>
  async (accommodationNumber: string, unitTypeIndicator: 'BUNGALOW' | 'CAMPING' = 'BUNGALOW') => {
    const variables = { parkCode: selectedParkCode ?? '', accommodationNumber, unitTypeIndicator };
    return (await request(endpointUrl('park'), accoGeo, variables)).accoGeo;
  };
