import { createSideSlider } from '@/screens/home/createSideSlider';
import { PlainPage } from '@/screens/plain/PlainPage';

const Earbuds = () => <PlainPage title="Earphones" menu />;

/** The earbuds' part of the app behind the drawer of products. */
export const OryneOTAMain = createSideSlider(Earbuds, 0);
