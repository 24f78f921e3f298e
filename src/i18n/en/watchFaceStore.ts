/**
 * How the watch-face store works, in four pages. The parts of a list are run together, some of them bold or as a link,
 * and bring their own blanks.
 */
export const watchFaceStore = {
  QUILLMORWATCHFACESTORE: 'QUILLMOR WATCH FACE STORE',

  WFS_INS1_TITLE1: 'Get a watch face from the store',
  WFS_INS1_TITLE2: '1. Save it to your phone',
  WFS_INS1_SENT1: 'Open the store and look through the watch faces.',
  WFS_INS1_SENT2: ['Tap a watch face to see it larger, ', 'then tap Download.'],
  WFS_INS1_SENT3: ['The picture is saved ', 'in the photos of your phone.'],
  WFS_INS1_SENT4: 'The app needs access to your photos for this.',
  WFS_INS1_TITLE3: '2. Send it to your watch',
  WFS_INS1_SENT5: ['Go back to ', 'Watch faces', ' and open ', 'My creations'],
  WFS_INS1_SENT6: ['Tap ', '+', ', then ', 'Photo'],
  WFS_INS1_SENT7: ['Choose the picture from your ', 'library', ' and move it into place.'],
  WFS_INS1_SENT8: ['Add widgets if you like, ', 'then confirm.'],
  WFS_INS1_SENT9: ['Your watch face now appears ', 'among your saved ones.'],
  WFS_INS1_SENT10: ['Tap it to send it to your watch. ', 'This can take a few minutes.'],

  WFS_INS2_TITLE1: 'Share your own watch face',
  WFS_INS2_SENT1: [
    '1. Open the ',
    'watch face store',
    ' on a computer or phone: ',
    'Quillmor Watch Face Store',
    ', and sign in ',
    'with the account of this app.',
  ],
  WFS_INS2_SENT2: ['2. Select ', 'Upload'],
  WFS_INS2_SENT3: 'You can only share pictures that are your own.',
  WFS_INS2_SENT4: '3. Choose a picture from your device.',
  WFS_INS2_SENT5: '4. Move and zoom it until it fits the watch.',
  WFS_INS2_SENT6: '5. Give your watch face a name.',
  WFS_INS2_SENT7: '6. Choose a category, so that others can find it.',
  WFS_INS2_SENT8: 'A short and clear name is found more easily.',
  WFS_INS2_SENT9: '7. Accept the terms of use and publish it.',
  WFS_INS2_SENT10: 'Each watch face is checked before it appears in the store.',
  WFS_INS2_SENT11: '8. You can remove your watch face at any time.',

  WFS_INS3_TITLE1: 'Terms of use',
  WFS_INS3_SENT1: 'The store is a place to share watch faces with other Quillmor users.',
  WFS_INS3_SENT2:
    'You are responsible for what you publish. Watch faces that break these rules are removed.',
  WFS_INS3_SENT3: 'Do not publish anything that:',
  WFS_INS3_PT1: 'is violent, hateful or discriminatory',
  WFS_INS3_PT2: 'is sexual or not suited to children',
  WFS_INS3_PT3: 'insults or harasses others',
  WFS_INS3_PT4: 'shows other people without their consent',
  WFS_INS3_PT5: 'advertises products or services',
  WFS_INS3_PT6: 'breaks the law or the rights of others',

  WFS_INS4_TITLE1: 'Intellectual property',
  WFS_INS4_SENT1: 'Only publish pictures that you have made yourself or have the right to use.',
  WFS_INS4_SENT2:
    'Logos, brands, film and cartoon characters belong to their owners, and so do most pictures found on the internet.',
  WFS_INS4_SENT3: 'You keep the rights to your watch face.',
  WFS_INS4_SENT4:
    'By publishing it, you allow other users to download it and to use it on their watches.',
  WFS_INS4_SENT5: 'Watch faces from the store are for personal use. Do not sell them.',
  WFS_INS4_SENT6:
    'Does a watch face use your work without your consent? Please contact our customer support.',
} as const;
