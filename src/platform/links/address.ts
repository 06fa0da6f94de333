/** They run code, or reach into this phone's files and into the insides of its apps. */
const refused = /^(javascript|data|vbscript|file|content|intent):/i;

/** Addresses come from the services and from links: a browser skips the blanks in such a name. */
export const mayOpen = (url: string) => !refused.test(url.replace(/[^!-\uffff]/g, ''));
