/**
 * Moving data over from the maker's older apps. The words HALVO and PEMRA4 in capitals stand for the version that the
 * older app must have.
 */
export const migration = {
  DATA_MIGRATION_TITLE: 'MOVE YOUR DATA',
  DATA_MIGTATION_REQUEST: 'You have used your watch with an older app before.',
  DATA_MIGRATION_DESCRIPTION: 'Do you want to move this data to your account?',
  DATA_MIGRATION_ACTIVITY_DATA: ' Activity',
  DATA_MIGRATION_HEART_DATA: ' Heart rate',
  DATA_MIGRATION_SLEEP_DATA: ' Sleep',
  DATA_MIGRATION_REQUIRE1_Halvo:
    'You need version HALVO of the Halvo app. Please install or update it first.',
  DATA_MIGRATION_REQUIRE1_Pemra4:
    'You need version PEMRA4 of the Pemra4 app. Please install or update it first.',
  DATA_MIGRATION_REQUIRE2_Halvo: 'Then continue here. The Halvo app opens with this code:',
  DATA_MIGRATION_REQUIRE2_Pemra4: 'Then continue here. The Pemra4 app opens with this code:',
  DATA_MIGRATION_REQUEST_LATER: 'You can still move your data later:',
  DATA_MIGRATION_REQUEST_LATER_STEP1: '1. Keep the older app on your phone.',
  DATA_MIGRATION_REQUEST_LATER_STEP2: '2. Log out of this app.',
  DATA_MIGRATION_REQUEST_LATER_STEP3: '3. Log in again with Facebook.',
  DATA_MIGRATION_ONGOING: 'Your data is being moved. This can take a few minutes.',
  DATA_MIGRATION_CAN_UNINSTALL_Halvo: 'After that, you can uninstall the Halvo app.',
  DATA_MIGRATION_CAN_UNINSTALL_Pemra4: 'After that, you can uninstall the Pemra4 app.',
} as const;
