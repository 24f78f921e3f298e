import { leaveLayersAlone } from './layersAlone';

leaveLayersAlone();
