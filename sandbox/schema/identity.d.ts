export interface Operations {
  userToken: { authCode: string; redirectUrl: string };
  profile: {  };
  activationCodeRequest: { email: string; cultureCode: string; brand: string };
  passwordResetRequest: { email: string; cultureCode: string; brand: string };
  refreshToken: { refreshToken: string };
  activateAccount: { request: ActivateAccountRequest };
  createAccount: { request: CreateAccountRequest; brand?: 'TVK' | 'ORX' | null; cultureCode?: string | null };
  deleteAccount: { request: DeleteAccountRequest };
}

export interface ActivateAccountRequest {
  code: string;
  token: string;
}

export interface CreateAccountRequest {
  email: string;
  firstName: string;
  middleName?: string | null;
  lastName: string;
  gender: number;
  password: string;
}

export interface DeleteAccountRequest {
  emailAddress: string;
  password: string;
}
