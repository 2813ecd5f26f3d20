using System;

namespace zorva.vessa.ui;

public abstract partial class IApplication
{
	/// <summary>Work that another thread has for the main thread.</summary>
	private sealed class MethodTask(UIMethod method, bool wait)
	{
		public readonly UIMethod method = method;

		/// <summary>Does the other thread wait for it, and so for its error?</summary>
		public readonly bool wait = wait;
		public object result;
		public Exception error;
		public bool finished;
	}
}
