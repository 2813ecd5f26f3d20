using System;

namespace zorva.framework.system.form;

/// <summary>What a <see cref="LanguageChoice"/> needs of the form that it works for.</summary>
public interface ILanguageForm
{
	/// <summary>Has the player wait for a server, as <see cref="HttpForm"/> does.</summary>
	void Connect(Action<HttpForm.ResultData> connect, Action<HttpForm.ResultData> result, bool processError);

	/// <summary>Opens another form of this kind, for a new choice.</summary>
	/// <param name="mode">One of <c>LanguageChoice.MODE_*</c>.</param>
	void Reopen(int mode);

	void ShowError(string text);
}
