/*
 * Compiles the AssemblyScript loops in memory: the `writeFile` callback catches the binary, so no
 * file is written, and a compiler error is thrown with its messages.
 */
import asc from 'assemblyscript/asc'
import { resolvePath } from './readMessages.mjs'

/** Compiles assembly/matrixLoops.ts to a WebAssembly module. Its instances need a shared memory. */
export async function compileMatrixLoops() {
  // The memory is imported, so that all threads can work on the same weights.
  const options =
    '-O3 --noAssert --runtime stub --enable simd,threads --importMemory --noExportMemory --sharedMemory --maximumMemory 65536'
  let binary
  const { error, stderr } = await asc.main(
    [
      resolvePath('assembly/matrixLoops.ts'),
      '--outFile',
      'matrixLoops.wasm',
      ...options.split(' '),
    ],
    {
      writeFile: (_name, contents) => {
        binary = contents
      },
    },
  )
  if (error) throw new Error(`${stderr}`)
  return new WebAssembly.Module(binary)
}
