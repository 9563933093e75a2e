// The package names a file of types that it does not contain.
declare module '@socure-inc/docv-react-native' {
  export function launchSocureDocV(
    transactionToken: string,
    sdkKey: string,
    useGovernmentService: boolean,
    onSuccess: () => void,
    onError: () => void,
  ): void;
}
