export { CaacFeaturePage } from '@/features/exam/caac-feature-page';
