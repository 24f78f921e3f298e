import { request, type RequestResult } from '@/app/net/request';

/** Tells the service where this phone's push messages go. 200, 201 and 204 mean that it knows. */
export const updateFirebaseToken = ({ token }: { token: string }): Promise<RequestResult> =>
  request.put('/v2/community/firebase/token', { body: { token }, needToken: true });
