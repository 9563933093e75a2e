/*
 * Checks that the translation hook follows the assigned experiment variant from render to render,
 * and that namespaces are looked up per language. The experimentation module is mocked with a
 * function whose return value changes before each rerender, while the expected titles are real
 * English texts.
 */
import { renderHook } from '@testing-library/react-native';

import './i18n';
import {
  generateNamespace,
  namespaceExists,
  useExperimentTranslation,
} from './useExperimentTranslation';

const mockAssignedVariant = jest.fn();
// Jest moves this call above the imports. The factory may still name the mock function because it
// is read only when the hook runs.
jest.mock('@qvo/experimentation', () => ({
  useExperimentation: () => ({ getExperimentAssignedVariant: mockAssignedVariant }),
}));

const experiment = {
  variantID: 'sms',
  controlValue: 'control',
  variantValues: { Control: 'control', Treatment: 'treatment', Unwritten: 'unwritten' },
};

it('follows the assigned variant, also one that arrives late', () => {
  const { result, rerender } = renderHook(() =>
    useExperimentTranslation('authPhoneVerify', experiment, ['account']),
  );
  const titleFor = (variant?: string) => {
    mockAssignedVariant.mockReturnValue(variant);
    rerender({});
    return result.current.t('successTitle');
  };
  expect(titleFor(undefined)).toBe('Phone number verified');
  expect(titleFor('treatment')).toBe('Get updates by text');
  expect(result.current.experimentNamespace).toBe('authPhoneVerifyTreatment');
  expect(titleFor('control')).toBe('Phone number verified');
  // This value is listed under `Unwritten`, but no texts exist for `authPhoneVerifyUnwritten`; the
  // next one matches no name at all. Both end at the base.
  expect(titleFor('unwritten')).toBe('Phone number verified');
  expect(titleFor('unlisted')).toBe('Phone number verified');
});

it('knows the namespaces of each language', () => {
  expect(namespaceExists('authPhoneVerify')).toBe(true);
  expect(namespaceExists('authPhoneVerify', 'es')).toBe(false);
  expect(generateNamespace('authPhoneVerify', 'Treatment')).toBe('authPhoneVerifyTreatment');
  expect(generateNamespace('authPhoneVerify', 'Treatment', 'es')).toBe('authPhoneVerify');
});
