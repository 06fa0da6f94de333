import { renderHook, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import notAvailable from '@/assets/images/image-not-available.jpg';
import { pictureStore } from '@/platform/pictureStore';
import { ImageCacheContext, ImageCacheProvider, useExternalImageCache } from './ImageCacheProvider';

/** Sizes of the files on the simulated phone, in bytes, by path. */
const mockFiles = new Map<string, number>();
/** Simulates a download. Returns the file's size in bytes, or null if the connection is lost. */
let mockAnswer: (address: string) => Promise<number | null>;

jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(folder: { uri: string }, name: string) {
      this.uri = `${folder.uri}/${name}`;
    }
    get name() {
      return this.uri.slice(this.uri.lastIndexOf('/') + 1);
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    get size() {
      return mockFiles.get(this.uri) ?? 0;
    }
    delete() {
      mockFiles.delete(this.uri);
    }
    rename(name: string) {
      const size = this.size;
      this.delete();
      this.uri = this.uri.slice(0, this.uri.lastIndexOf('/') + 1) + name;
      mockFiles.set(this.uri, size);
    }
    static async downloadFileAsync(address: string, file: File) {
      mockFiles.set(file.uri, 1);
      const size = await mockAnswer(address);
      if (size === null) throw new Error('UnableToDownload');
      mockFiles.set(file.uri, size);
    }
  }
  class Directory {
    uri = 'file:///documents/images';
    exists = true;
    create() {}
    delete() {
      mockFiles.clear();
    }
    list() {
      return [...mockFiles.keys()];
    }
  }
  return { File, Directory, Paths: {} };
});

const address = 'https://a.example/lake.jpg';

async function openCache() {
  const { result } = await renderHook(() => use(ImageCacheContext), {
    wrapper: ImageCacheProvider,
  });
  return result.current;
}

beforeEach(() => mockFiles.clear());

test('downloads an image once until the cache is cleared, even if the app restarts', async () => {
  let downloads = 0;
  mockAnswer = async () => {
    downloads++;
    return 100;
  };
  const cache = await openCache();
  const [first, second] = await Promise.all([
    cache.getPathByUri(address),
    cache.getPathByUri(address),
  ]);
  expect(first).toBe('file:///documents/images/a051d949d6401b9a22eb34dbcceedf86');
  expect(second).toBe(first);
  expect([...mockFiles.keys()]).toEqual([first]);
  expect(pictureStore.count()).toBe(1);

  const nextRun = await openCache();
  expect(await nextRun.getPathByUri(address)).toBe(first);
  expect(downloads).toBe(1);
  await nextRun.clearCache();
  await nextRun.getPathByUri(address);
  expect(downloads).toBe(2);
});

test('doesn’t store a response that is too small to be an image', async () => {
  mockAnswer = async () => 99;
  expect(await (await openCache()).getPathByUri(address)).toBe(notAvailable);
  expect(mockFiles.size).toBe(0);
});

test('deletes the file of a failed download, and retries the download only after the next start', async () => {
  mockAnswer = async () => null;
  const cache = await openCache();
  expect(await cache.getPathByUri(address)).toBe(address);
  expect(mockFiles.size).toBe(0);
  mockAnswer = async () => 5000;
  expect(await cache.getPathByUri(address)).toBe(address);
  expect(await (await openCache()).getPathByUri(address)).toMatch(/^file:/);
});

test('ignores an old image that loads after the URL has changed', async () => {
  let answerOld = () => {};
  mockAnswer = asked =>
    asked === address
      ? new Promise(resolve => {
          answerOld = () => resolve(200);
        })
      : Promise.resolve(200);
  const { result, rerender } = await renderHook(
    (props: { address: string }) => useExternalImageCache(props.address),
    { wrapper: ImageCacheProvider, initialProps: { address } },
  );
  expect(result.current).toBeNull();
  await rerender({ address: 'https://a.example/new.jpg' });
  await waitFor(() => expect(result.current).toMatch(/^file:/));
  const shown = result.current;
  answerOld();
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(result.current).toBe(shown);
});
