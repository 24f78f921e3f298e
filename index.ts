import { start } from '@/app/start';
import { launch } from '@/platform/launch';

launch('dashel2', start);
