import { useAuthorizedQuery } from '@/data/authorizedQuery';
import { identity, type ResultOf } from '@/services/graphql';

export const profileQuery = identity(`
  query profile {
    profile { gender firstName middleName lastName emailAddress type }
  }
`);

export type Profile = NonNullable<ResultOf<typeof profileQuery>['profile']>;

const demoProfile: Profile = {
  gender: null,
  firstName: 'Pimmo',
  middleName: null,
  lastName: 'Tester',
  emailAddress: 'pimmo@tovema.example',
  type: null,
};

/** Loads the name and email address of the signed-in guest. */
export const useGetProfile = () =>
  useAuthorizedQuery({
    clientEndpoint: 'identity',
    cacheKey: 'getProfile',
    query: profileQuery,
    outputKey: 'profile',
    variables: {},
    mock: demoProfile,
  });
