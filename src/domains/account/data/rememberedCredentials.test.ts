import { forgetCredentials, rememberedCredentials } from './rememberedCredentials';

test('who is not to be remembered leaves another guest’s entry alone', async () => {
  await rememberedCredentials.set('anna@example.org', 'secret');
  await forgetCredentials('bob@example.org');
  expect(await rememberedCredentials.get()).toMatchObject({ username: 'anna@example.org' });
  await forgetCredentials('Anna@example.org');
  expect(await rememberedCredentials.get()).toBeNull();
});
