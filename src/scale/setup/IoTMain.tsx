import { createSideSlider } from '@/screens/home/createSideSlider';
import { PlainPage } from '@/screens/plain/PlainPage';

const Scale = () => <PlainPage title="Scale" menu />;

/** The scale's part of the app behind the drawer of products. */
export const IoTMain = createSideSlider(Scale, 2);
