import { emailTestReg } from '@/app/config/emailTestReg';
import { hasNetwork } from '@/platform/network';

/** The text for each thing that can be wrong with what was typed. */
interface Faults<Text extends string> {
  nothing: Text;
  noEmail: Text;
  noPassword: Text;
  tooShort: Text;
  tooLong: Text;
}

/** The text that says what has to change before address and password are worth sending. */
export async function entryFault<Text extends string>(
  email: string,
  password: string,
  faults: Faults<Text>,
): Promise<Text | 'outLineAlert' | 'emailError' | undefined> {
  if (!(await hasNetwork())) return 'outLineAlert';
  if (!email && !password) return faults.nothing;
  if (!email) return faults.noEmail;
  if (!emailTestReg.test(email)) return 'emailError';
  if (!password) return faults.noPassword;
  if (password.length < 6) return faults.tooShort;
  return password.length > 16 ? faults.tooLong : undefined;
}
