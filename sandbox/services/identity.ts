import { randomInt, randomUUID } from 'node:crypto';
import { RejectedRequest, type Service } from '../graphql.ts';
import type { Guest } from '../samples/guests.ts';
import type { Operations } from '../schema/identity.d.ts';
import { mail, newCode, type World } from '../worlds.ts';

const genders = ['Other', 'Male', 'Female'];
const minutes = 60;
const hours = 60 * minutes;

function newToken(world: World, email: string) {
  const since = Math.floor(Date.now() / 1000);
  return {
    uuid: world.state.guests[email]?.id,
    expiryDate: since + world.state.accessTokenSeconds,
    accessToken: newCode(world.accessTokens, { email, since }),
    refreshToken: newCode(world.refreshTokens, email),
  };
}

/** Sends an activation code by email, and returns the token that belongs to it. */
function verify(world: World, email: string, seconds: number): string {
  const code = String(randomInt(100_000, 1_000_000));
  mail(world, email, { code });
  return newCode(world.verifications, {
    email,
    code,
    until: Date.now() / 1000 + seconds,
    tries: 0,
  });
}

function forget(world: World, email: string) {
  delete world.state.guests[email];
  for (const codes of [world.refreshTokens, world.sessions]) {
    for (const [code, owner] of codes) if (owner === email) codes.delete(code);
  }
}

export const identity: Service<Operations> = {
  wantsToken: operation => operation === 'profile',
  resolvers: {
    userToken({ authCode, redirectUrl }, { world }) {
      const code = world.codes.get(authCode);
      world.codes.delete(authCode);
      if (code?.redirectUrl !== redirectUrl)
        throw new RejectedRequest('invalid authorisation code');
      return newToken(world, code.email);
    },

    /** Returns new tokens. A refresh token works only once. */
    refreshToken({ refreshToken }, { world }) {
      const email = world.refreshTokens.get(refreshToken);
      world.refreshTokens.delete(refreshToken);
      if (!email) throw new RejectedRequest('invalid refresh token', 4);
      return newToken(world, email);
    },

    profile: (_, { guest }) => ({
      ...guest,
      gender: genders[guest.gender ?? 0],
      emailAddress: guest.email,
      type: 'guest',
    }),

    activationCodeRequest({ email }, { world }) {
      const guest = world.state.guests[email.toLowerCase()];
      if (!guest || guest.verified) return { vToken: null };
      return { vToken: verify(world, guest.email, 10 * minutes) };
    },

    activateAccount({ request }, { world }) {
      const verification = world.verifications.get(request.token);
      if (!verification) throw new RejectedRequest('invalid credentials');
      if (Date.now() / 1000 > verification.until)
        throw new RejectedRequest('verification code expired');
      verification.tries += 1;
      if (verification.tries > 5) throw new RejectedRequest('too many requests');
      const guest = world.state.guests[verification.email];
      if (!guest || request.code !== verification.code)
        throw new RejectedRequest('invalid credentials');
      guest.verified = true;
      world.verifications.delete(request.token);
      return { success: true };
    },

    createAccount({ request }, { world }) {
      const email = request.email.toLowerCase();
      const { guests } = world.state;
      if (guests[email]) throw new RejectedRequest('account exists', 5);
      guests[email] = {
        id: `u-${randomUUID()}`,
        email,
        password: request.password,
        verified: false,
        about: 'Made this account in the app.',
        gender: request.gender,
        birthdate: null,
        firstName: request.firstName,
        middleName: request.middleName || null,
        lastName: request.lastName,
        address: null,
        phone: null,
      } satisfies Guest;
      return { success: true, vToken: verify(world, email, 24 * hours) };
    },

    deleteAccount({ request }, { world }) {
      const email = request.emailAddress.toLowerCase();
      if (world.state.guests[email]?.password !== request.password) {
        throw new RejectedRequest('invalid credentials');
      }
      forget(world, email);
      return { success: true };
    },

    passwordResetRequest({ email }, { world, origin }) {
      const guest = world.state.guests[email.toLowerCase()];
      if (guest) {
        const token = newCode(world.passwordResets, guest.email);
        mail(world, guest.email, { link: `${origin}/login/new-password.html?token=${token}` });
      }
      return { success: true };
    },
  },
};
