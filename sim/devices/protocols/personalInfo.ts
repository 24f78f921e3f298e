/*
 * Holds the wearer's details and account. setPersonalInfo packs its four values into one object,
 * so all are replaced together.
 */
import { protocolOf, takes, tells } from '../Protocol';

export const protocol = protocolOf('PersonalProtocolModule', {
  getPersonalInfo: tells('personalInfo'),
  setPersonalInfo: ({ memory }, isMale, age, height, weight) => {
    memory.personalInfo = { isMale, age, height, weight };
  },
  getAccount: tells('account'),
  setAccount: takes('account'),
});
