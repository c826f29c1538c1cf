package expo.modules.microblink

import android.graphics.Bitmap
import android.util.Base64
import com.microblink.blinkid.core.result.ScanningSide
import com.microblink.blinkid.core.result.classinfo.DocumentClassInfo
import com.microblink.blinkid.core.session.BlinkIdScanningResult
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import java.io.ByteArrayOutputStream

private const val JPEG_QUALITY = 90

class DocumentClass : Record {
  /** Any country when absent. */
  @Field val country: String? = null
  @Field val documentType: String = ""
}

class ClassFilter : Record {
  @Field val includeDocuments: List<DocumentClass> = emptyList()

  /** The app names countries and types as the scanner does, with a small first letter. */
  fun accepts(document: DocumentClassInfo?): Boolean {
    val country = document?.country?.id?.name
    val type = document?.documentType?.id?.name
    return includeDocuments.any {
      it.documentType.equals(type, ignoreCase = true) &&
        (it.country == null || it.country.equals(country, ignoreCase = true))
    }
  }

  /** The first pictures may not tell yet which document this is. */
  fun refuses(document: DocumentClassInfo?) =
    document?.country?.id != null && document.documentType?.id != null && !accepts(document)
}

/** The pictures of both sides and of the barcode, as the app sends them on. */
internal fun BlinkIdScanningResult.toPictures() = mapOf(
  "firstInputImage" to inputImage(ScanningSide.First)?.bitmap?.toJpeg(),
  "secondInputImage" to inputImage(ScanningSide.Second)?.bitmap?.toJpeg(),
  "barcodeImage" to barcodeImage()?.bitmap?.toJpeg()
)

private fun Bitmap.toJpeg(): String {
  val bytes = ByteArrayOutputStream()
  compress(Bitmap.CompressFormat.JPEG, JPEG_QUALITY, bytes)
  return Base64.encodeToString(bytes.toByteArray(), Base64.NO_WRAP)
}
