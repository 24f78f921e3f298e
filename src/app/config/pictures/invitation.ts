/*
 * Groups the four pictures for inviting someone: a phone, a code frame and store links.
 */
import appStore from '@/static/apple/AppStoreLink.svg';
import googlePlay from '@/static/google/GoogleStoreLink.svg';
import phoneInHand from '@/static/Phone/handWithPhone.svg';
import codeFrame from '@/static/Phone/QRAroundImage.svg';

export const invitationPictures = { phoneInHand, codeFrame, googlePlay, appStore };
