import { forgetCredentials, rememberedCredentials } from './rememberedCredentials';

test('signing in without "Remember me" removes only the guest’s own remembered credentials', async () => {
  await rememberedCredentials.set('anna@example.org', 'secret');
  await forgetCredentials('bob@example.org');
  expect(await rememberedCredentials.get()).toMatchObject({ username: 'anna@example.org' });
  await forgetCredentials('Anna@example.org');
  expect(await rememberedCredentials.get()).toBeNull();
});
