export { ParticleRain } from './ParticleRain';
export { Snow } from './Snow';
