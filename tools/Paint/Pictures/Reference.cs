/*
 * Pairs names with functions that paint a picture and enlarge it; nothing is painted until one is
 * called.
 */
using System;
using System.Collections.Generic;

namespace Paint;

/// <summary>The pictures by which all others are judged, enlarged.</summary>
internal static class Reference
{
	/// <summary>
	/// The sizes must suit the pictures: the style sheet's 424 x 776 times 4 gives exactly 1696 x
	/// 3104.
	/// </summary>
	public static readonly Dictionary<string, Func<Bitmap>> Pictures = new()
	{
		["camp"] = () => Bitmap.Enlarge(Camp.Paint(), 3, 1280, 720),
		["title"] = () => Bitmap.Enlarge(Title.Paint(), 3, 1280, 720),
		["window"] = () => Bitmap.Enlarge(Window.Paint(), 3, 1280, 720),
		["sheet"] = () => Bitmap.Enlarge(StyleSheet.Paint(), 4, 1696, 3104),
	};
}
