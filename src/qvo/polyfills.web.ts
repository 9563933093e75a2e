// A browser has everything that the phone's engine lacks.
export {};
