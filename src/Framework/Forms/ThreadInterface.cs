using System;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>Has work for a <see cref="ThreadController"/>.</summary>
public interface ThreadInterface
{
	/// <summary>Does the work, on a thread of its own.</summary>
	object OnThreadExecute(Id mode, object[] args);

	/// <summary>Gets the result, on the main thread.</summary>
	void OnThreadSuccess(Id mode, object[] args, object result);

	/// <summary>Gets the error, on the main thread.</summary>
	/// <returns>False to have the player told of it.</returns>
	bool OnThreadFailure(Id mode, object[] args, Exception error);
}
