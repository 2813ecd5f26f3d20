using System;

namespace ui.formula;

// What takes long to count is counted once in a frame, however many conditions ask.
public partial class CustomFormula
{
	public static void ResetCacheNum() => throw new NotImplementedException();
}
