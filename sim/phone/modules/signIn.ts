/*
 * Runs the sign-in of four services through one dialog that lists the simulated accounts. A shared
 * helper shows it and adds a token for the service to the chosen account; each service's method
 * then gives that the shape the app expects.
 */
import { socialAccounts, socialToken, type SocialService } from '../../scenes/parts/socialAccounts';
import type { PhoneModule } from '../Phone';

const names: Record<SocialService, string> = {
  google: 'Google',
  twitter: 'Twitter',
  facebook: 'Facebook',
  apple: 'Apple',
};

/** The pages of the sign-in services, as one sheet: a person chooses an account, turns back, or something fails. */
export const module: PhoneModule = {
  name: 'SignIn',
  create: ({ dialogs }) => {
    const choose = async (service: SocialService) => {
      const people = socialAccounts.map(({ firstName, lastName }) => `${firstName} ${lastName}`);
      const pressed = await dialogs.show({
        title: `Sign in with ${names[service]}`,
        message: 'Who are you?',
        buttons: [...people, 'Fail', 'Cancel'],
      });
      // Fail comes right after the people: with three accounts it is 3, and Cancel is 4. Cancel
      // finds no account, so the helper gives undefined.
      if (pressed === people.length) throw new Error(`${names[service]} is out of order`);
      const account = socialAccounts[pressed];
      return account && { ...account, token: socialToken(service, account) };
    };
    return {
      google: async () => (await choose('google'))?.token,
      facebook: async () => (await choose('facebook'))?.token,
      twitter: async () => {
        const account = await choose('twitter');
        // The secret is derived from the token, so the two belong to the same account.
        return account && { authToken: account.token, authTokenSecret: `${account.token}-signed` };
      },
      apple: async () => {
        const account = await choose('apple');
        // Taking undefined apart below would throw, so turning back has to leave here.
        if (!account) return undefined;
        const { token: code, firstName: givenName, lastName: familyName } = account;
        return { code, givenName, familyName };
      },
    };
  },
};
