/** Fields of requests and answers whose values no log may show. */
export const secretNames = /password|token|secret|^(userKey|code)$/i;
