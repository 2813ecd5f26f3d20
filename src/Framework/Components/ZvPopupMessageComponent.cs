using System.Collections.Generic;

namespace zorva.framework.component;

/// <summary>Short notices at the bottom of the screen.</summary>
public class ZvPopupMessageComponent
{
	/// <summary>Those that wait or are shown, of all such components.</summary>
	internal static readonly List<object> messages_ = [];
}
