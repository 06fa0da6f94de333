import account from './account';
import activities from './activities';
import bookings from './bookings';
import festivities from './festivities';
import food from './food';
import forms from './forms';
import general from './general';
import key from './key';
import messages from './messages';
import onboarding from './onboarding';
import park from './park';
import profile from './profile';
import promotions from './promotions';
import shell from './shell';
import stay from './stay';

const catalogue = {
  ...shell,
  ...general,
  ...account,
  ...profile,
  ...onboarding,
  ...key,
  ...bookings,
  ...stay,
  ...messages,
  ...promotions,
  ...park,
  ...forms,
  ...activities,
  ...food,
  ...festivities,
};

export default catalogue;
