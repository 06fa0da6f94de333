/* eslint-disable */
/* prettier-ignore */

export type introspection_types = {
    'ActivateAccountRequest': { kind: 'INPUT_OBJECT'; name: 'ActivateAccountRequest'; isOneOf: false; inputFields: [{ name: 'code'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'token'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'ActivationCodeRequestResult': { kind: 'OBJECT'; name: 'ActivationCodeRequestResult'; fields: { 'vToken': { name: 'vToken'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'AuthToken': { kind: 'OBJECT'; name: 'AuthToken'; fields: { 'accessToken': { name: 'accessToken'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; 'expiryDate': { name: 'expiryDate'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } }; 'refreshToken': { name: 'refreshToken'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; 'uuid': { name: 'uuid'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'Boolean': unknown;
    'Brand': { name: 'Brand'; enumValues: 'TVK' | 'ORX'; };
    'CreateAccountRequest': { kind: 'INPUT_OBJECT'; name: 'CreateAccountRequest'; isOneOf: false; inputFields: [{ name: 'email'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'firstName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'middleName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'lastName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'gender'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; }; defaultValue: null }, { name: 'password'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'CreateAccountResult': { kind: 'OBJECT'; name: 'CreateAccountResult'; fields: { 'success': { name: 'success'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } }; 'vToken': { name: 'vToken'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'DeleteAccountRequest': { kind: 'INPUT_OBJECT'; name: 'DeleteAccountRequest'; isOneOf: false; inputFields: [{ name: 'emailAddress'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'password'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'Int': unknown;
    'Mutation': { kind: 'OBJECT'; name: 'Mutation'; fields: { 'activateAccount': { name: 'activateAccount'; type: { kind: 'OBJECT'; name: 'SuccessResult'; ofType: null; } }; 'createAccount': { name: 'createAccount'; type: { kind: 'OBJECT'; name: 'CreateAccountResult'; ofType: null; } }; 'deleteAccount': { name: 'deleteAccount'; type: { kind: 'OBJECT'; name: 'SuccessResult'; ofType: null; } }; 'refreshToken': { name: 'refreshToken'; type: { kind: 'OBJECT'; name: 'AuthToken'; ofType: null; } }; }; };
    'Profile': { kind: 'OBJECT'; name: 'Profile'; fields: { 'emailAddress': { name: 'emailAddress'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; 'firstName': { name: 'firstName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; 'gender': { name: 'gender'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; 'lastName': { name: 'lastName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; 'middleName': { name: 'middleName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; 'type': { name: 'type'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'Query': { kind: 'OBJECT'; name: 'Query'; fields: { 'activationCodeRequest': { name: 'activationCodeRequest'; type: { kind: 'OBJECT'; name: 'ActivationCodeRequestResult'; ofType: null; } }; 'passwordResetRequest': { name: 'passwordResetRequest'; type: { kind: 'OBJECT'; name: 'SuccessResult'; ofType: null; } }; 'profile': { name: 'profile'; type: { kind: 'OBJECT'; name: 'Profile'; ofType: null; } }; 'userToken': { name: 'userToken'; type: { kind: 'OBJECT'; name: 'AuthToken'; ofType: null; } }; }; };
    'String': unknown;
    'SuccessResult': { kind: 'OBJECT'; name: 'SuccessResult'; fields: { 'success': { name: 'success'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } }; }; };
};

/** An IntrospectionQuery representation of your schema.
 *
 * @remarks
 * This is an introspection of your schema saved as a file by GraphQLSP.
 * It will automatically be used by `gql.tada` to infer the types of your GraphQL documents.
 * If you need to reuse this data or update your `scalars`, update `tadaOutputLocation` to
 * instead save to a .ts instead of a .d.ts file.
 */
export type introspection = {
  name: never;
  query: 'Query';
  mutation: 'Mutation';
  subscription: never;
  types: introspection_types;
};

