export { sandboxConfig as remoteConfig } from './sandbox';
