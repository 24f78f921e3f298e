import { createSideSlider } from '../createSideSlider';
import { MainTabs } from './MainTabs';

/** The watch's part of the app behind the drawer of products. */
export const Main = createSideSlider(MainTabs, 1);
