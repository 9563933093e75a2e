// The phone's engine lacks parts of URL and has no random source of its own.
import 'react-native-get-random-values';
import 'react-native-url-polyfill/auto';
