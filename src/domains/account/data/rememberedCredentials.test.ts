import { forgetCredentials, rememberedCredentials } from './rememberedCredentials';

test('a guest without "Remember me" doesn’t remove the credentials of another guest', async () => {
  await rememberedCredentials.set('anna@example.org', 'secret');
  await forgetCredentials('bob@example.org');
  expect(await rememberedCredentials.get()).toMatchObject({ username: 'anna@example.org' });
  await forgetCredentials('Anna@example.org');
  expect(await rememberedCredentials.get()).toBeNull();
});
