package tuvora

import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * An app that the system has ended gets the link or message that once opened it again, from "Recents" or ahead of a
 * new link. It counts once.
 */
object OpenOnce {
  fun forgetOld(activity: Activity, savedInstanceState: Bundle?) {
    val isFromRecents = (activity.intent?.flags ?: 0) and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) activity.intent = Intent(Intent.ACTION_MAIN)
  }
}
