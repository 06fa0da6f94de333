/**
 * Encrypts the data in links with shared keys. The cipher can't change, because all installed
 * versions of the two brands' apps use it. It is AES with a key of 160 bits, in ECB mode with
 * PKCS#7 padding. Libraries don't support this key length, so this file implements the cipher
 * itself.
 */
const BLOCK = 16;
const KEY_WORDS = 5;
const ROUNDS = 11;

/**
 * Doubles a byte in the finite field GF(2^8), in which AES calculates. 0x11b is the polynomial that
 * reduces the result to 8 bits.
 */
const double = (byte: number) => ((byte << 1) ^ (byte & 0x80 ? 0x11b : 0)) & 0xff;

function multiply(a: number, b: number) {
  let product = 0;
  for (let factor = a, rest = b; rest > 0; rest >>= 1, factor = double(factor)) {
    if (rest & 1) product ^= factor;
  }
  return product;
}

const sBox = new Uint8Array(256);
const inverseSBox = new Uint8Array(256);
for (let byte = 0; byte < 256; byte++) {
  let inverse = byte && 1;
  while (byte && multiply(byte, inverse) !== 1) inverse++;
  const turn = (bits: number) => ((inverse << bits) | (inverse >> (8 - bits))) & 0xff;
  const substitute = inverse ^ turn(1) ^ turn(2) ^ turn(3) ^ turn(4) ^ 0x63;
  sBox[byte] = substitute;
  inverseSBox[substitute] = byte;
}

const at = (bytes: Uint8Array, index: number) => bytes[index] as number;

/**
 * Derives the round keys of AES from the given key: one for the step before round 1, and one for
 * each round.
 */
function expand(key: Uint8Array) {
  const expanded = new Uint8Array(BLOCK * (ROUNDS + 1));
  expanded.set(key);
  let constant = 1;
  for (let word = KEY_WORDS; word < expanded.length / 4; word++) {
    let previous = [...expanded.subarray(4 * word - 4, 4 * word)];
    if (word % KEY_WORDS === 0) {
      previous = [...previous.slice(1), ...previous.slice(0, 1)].map(byte => at(sBox, byte));
      previous[0] = Number(previous[0]) ^ constant;
      constant = double(constant);
    }
    previous.forEach((byte, index) => {
      const place = 4 * word + index;
      expanded[place] = at(expanded, place - 4 * KEY_WORDS) ^ byte;
    });
  }
  return expanded;
}

const addKey = (state: Uint8Array, keys: Uint8Array, round: number) =>
  state.map((byte, index) => byte ^ at(keys, BLOCK * round + index));

/**
 * Shifts each row of the 4 × 4 bytes by its row number. The bytes are stored column by column, so
 * `index % 4` is the row. `direction` is 1 to encrypt and -1 to decrypt.
 */
const shiftRows = (state: Uint8Array, direction: 1 | -1) =>
  state.map((_, index) => at(state, (index + direction * 4 * (index % 4) + BLOCK) % BLOCK));

const mixColumns = (state: Uint8Array, factors: number[]) =>
  state.map((_, index) => {
    const column = index - (index % 4);
    return factors.reduce(
      (sum, factor, step) => sum ^ multiply(at(state, column + ((index + step) % 4)), factor),
      0,
    );
  });

function encryptBlock(block: Uint8Array, keys: Uint8Array) {
  let state = addKey(block, keys, 0);
  for (let round = 1; round <= ROUNDS; round++) {
    state = shiftRows(
      state.map(byte => at(sBox, byte)),
      1,
    );
    if (round < ROUNDS) state = mixColumns(state, [2, 3, 1, 1]);
    state = addKey(state, keys, round);
  }
  return state;
}

function decryptBlock(block: Uint8Array, keys: Uint8Array) {
  let state = block;
  for (let round = ROUNDS; round > 0; round--) {
    state = addKey(state, keys, round);
    if (round < ROUNDS) state = mixColumns(state, [14, 11, 13, 9]);
    state = shiftRows(state, -1).map(byte => at(inverseSBox, byte));
  }
  return addKey(state, keys, 0);
}

const eachBlock = (bytes: Uint8Array, change: (block: Uint8Array) => Uint8Array) => {
  const changed = new Uint8Array(bytes.length);
  for (let start = 0; start < bytes.length; start += BLOCK) {
    changed.set(change(bytes.slice(start, start + BLOCK)), start);
  }
  return changed;
};

export function encryptBytes(bytes: Uint8Array, key: Uint8Array) {
  const padding = BLOCK - (bytes.length % BLOCK);
  const padded = new Uint8Array(bytes.length + padding).fill(padding);
  padded.set(bytes);
  const keys = expand(key);
  return eachBlock(padded, block => encryptBlock(block, keys));
}

/** Decrypts the bytes. Throws if they weren't encrypted with the same key. */
export function decryptBytes(bytes: Uint8Array, key: Uint8Array) {
  if (bytes.length === 0 || bytes.length % BLOCK > 0) throw new Error('not whole blocks');
  const keys = expand(key);
  const padded = eachBlock(bytes, block => decryptBlock(block, keys));
  const padding = at(padded, padded.length - 1);
  const isPadding = padding > 0 && padding <= BLOCK;
  if (!isPadding || padded.subarray(-padding).some(byte => byte !== padding)) {
    throw new Error('wrong key');
  }
  return padded.subarray(0, -padding);
}
