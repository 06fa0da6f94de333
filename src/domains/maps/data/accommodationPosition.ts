import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { park, type VariablesOf } from '@/services/graphql';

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

/** Returns the coordinates of an accommodation, or null if its number is unknown. */
export const requestPosition = async (place: VariablesOf<typeof accoGeo>) =>
  (await request(endpointUrl('park'), accoGeo, place)).accoGeo;
