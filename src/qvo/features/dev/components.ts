export { DevMenuList } from './DevMenuList';
export {
  ExperimentationProviderLogo,
  ExperimentationProvidersRow,
} from './flags/ExperimentationProvidersRow';
export { ExperimentationSearchRow } from './flags/ExperimentationSearchRow';
export { PressableToDevMenu } from './PressableToDevMenu';
