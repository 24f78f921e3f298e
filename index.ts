import { start } from '@/root/start';
import { launch } from '@/platform/launch';

launch('dashel2', start);
