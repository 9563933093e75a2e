const TOKEN = /((?:[?&#]|%(?:25)*(?:3F|26|23))token(?:=|%(?:25)*3D))[^&#"\s]*/gi;

/** Blanks a sign-in token before a URL is logged, also in a link nested inside another. */
export const redactLink = (url: string) => url.replace(TOKEN, '$1');
