import { beforeEach } from 'vitest';
import { keyValue } from '@/platform/storage/keyValue';
import { leaveLayersAlone } from './layersAlone';

leaveLayersAlone();
// What the phone of the test before had no room for isn't this one's.
beforeEach(keyValue.forgetCopies);
