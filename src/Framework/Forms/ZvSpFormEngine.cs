using System;

namespace zorva.framework.form;

/// <summary>Sends saves and errors to the maker's support, and gets saves from it.</summary>
public class ZvSpFormEngine : FormEngine
{
	/// <summary>Opens a form that offers to send an error.</summary>
	public static void Show(Exception error)
	{
	}
}
