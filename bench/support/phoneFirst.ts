import { newPhone } from '../../sim/testing/phone';

// The theme asks for the phone's language while its code is read.
newPhone();
