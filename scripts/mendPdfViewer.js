/**
 * Runs after every install, and when the Android project is written. On Android, react-native-pdf closes a
 * document under the thread that is drawing it, which ends the whole app when a customer leaves a statement
 * too soon.
 */
const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const android = join(dirname(require.resolve('react-native-pdf/package.json')), 'android');
const viewer = join(android, 'src/main/java/org/wonday/pdf/PdfView.java');

// The viewer that this library builds on, whose package alone can reach its drawing thread.
const base = 'com.github.zacharee:AndroidPdfViewer:4.0.1';
const basePackage = join(android, 'src/main/java/com/github/barteksc/pdfviewer');

const drawingThread = `package com.github.barteksc.pdfviewer;

import java.util.concurrent.CountDownLatch;

public final class DrawingThread {
    private DrawingThread() {}

    /** Drops what waits to be drawn, and returns when the part in hand is finished. */
    public static void finish(PDFView view) {
        RenderingHandler thread = view.renderingHandler;
        if (thread == null) return;
        thread.stop();
        thread.removeMessages(RenderingHandler.MSG_RENDER_TASK);
        CountDownLatch finished = new CountDownLatch(1);
        if (!thread.post(finished::countDown)) return;
        try {
            finished.await();
        } catch (InterruptedException interrupted) {
            Thread.currentThread().interrupt();
        }
    }
}
`;

const recycle = `    @Override
    public void recycle() {
        com.github.barteksc.pdfviewer.DrawingThread.finish(this);
        super.recycle();
    }

`;
const nextMethod = '    @Override\n    protected void onAttachedToWindow() {';

const code = readFileSync(viewer, 'utf8');
if (!code.includes(recycle)) {
  const [before, after, ...more] = code.split(nextMethod);
  const isKnown = readFileSync(join(android, 'build.gradle'), 'utf8').includes(`'${base}'`);
  if (!isKnown || after === undefined || more.length > 0 || code.includes('void recycle()')) {
    throw new Error(
      'react-native-pdf has changed. See whether it now waits for its drawing thread before it closes a document: then scripts/mendPdfViewer.js can go, else it must be fitted.',
    );
  }
  mkdirSync(basePackage, { recursive: true });
  writeFileSync(join(basePackage, 'DrawingThread.java'), drawingThread);
  writeFileSync(viewer, `${before}${recycle}${nextMethod}${after}`);
}
