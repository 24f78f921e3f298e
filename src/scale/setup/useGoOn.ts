export { useGoOn } from '@/screens/shared/useGoOn';
