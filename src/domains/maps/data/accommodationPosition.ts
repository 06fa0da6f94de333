import { request } from '@/app/data/client';
import { endpointUrl } from '@/app/data/endpoints';
import { park, type VariablesOf } from '@/app/data/graphql';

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

/** Where a house or pitch lies; null for an unknown number. */
export const requestPosition = async (place: VariablesOf<typeof accoGeo>) =>
  (await request(endpointUrl('park'), accoGeo, place)).accoGeo;
