import type { Site } from '../Site';

/** Google's search for places, as far as the app asks whether it can be reached. */
export const area = ({ paths }: Site): void => {
  paths.get('/google/maps/api/geocode/json', (context) =>
    context.json({ status: 'OK', results: [{ formatted_address: context.req.query('address') }] }),
  );
};
