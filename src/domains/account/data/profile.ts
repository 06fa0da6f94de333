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

/** The signed-in guest's name and e-mail address. */
export const useGetProfile = () =>
  useAuthorizedQuery({
    clientEndpoint: 'identity',
    cacheKey: 'getProfile',
    query: profileQuery,
    outputKey: 'profile',
    variables: {},
    mock: demoProfile,
  });
