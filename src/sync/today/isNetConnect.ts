export { hasNetwork as isNetConnect } from '@/platform/network';
