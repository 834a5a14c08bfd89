/*
 * Joins the steps from a request to finished papers and offers them as one global service.
 * generate reads the request and makes a bundle; download makes one too and passes it on for
 * delivery.
 */
import type { TestBundle } from './bundle'
import { choicePapers } from './choice'
import { deliverPapers, type TestDownload } from './download'
import { answerKeyHTML, combinedHTML, studentHTML } from './html'
import { readRequest, type TestRequest } from './request'
import { writtenPapers } from './written'
import { zip } from './zip'

// Printed tests for a class: a paper of its own for each pupil, and the answers to exactly these papers.

async function generate(request: TestRequest = {}): Promise<TestBundle> {
  const meta = readRequest(request)
  const { paperFormat: format } = request
  // Any other format, a missing or unknown one included, gives choice papers.
  if (format === 'objective' || format === 'mixed' || format === 'written') return writtenPapers(meta, format, request)
  return choicePapers(meta, request)
}

const download = async (request: TestRequest = {}): Promise<TestDownload> =>
  deliverPapers(await generate(request), request)

const service = Object.freeze({
  generate,
  download,
  // `format` comes last, so it wins over one in the request.
  downloadZIP: (request: TestRequest = {}) => download({ ...request, format: 'zip' }),
  studentHTML,
  combinedHTML,
  answerKeyHTML,
  zip,
})

export type TestService = typeof service

globalThis.VondraTests = service
