using System;
using System.IO;
using java.lang;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.system.form;

/// <summary>The thread that talks with a server while a form has the player wait.</summary>
public sealed class HttpWorker
{
	private volatile bool done_;

	/// <summary>Begins at once.</summary>
	/// <param name="connect">What the thread does.</param>
	/// <param name="result">Gets how that went.</param>
	public HttpWorker(Action connect, HttpForm.ResultData result) => new JThread(() => Run(connect, result)).Start();

	/// <summary>The thread sets it last, so the result can be read once it is set.</summary>
	public bool IsDone => done_;

	/// <summary>What the player is told. The connection explains its own errors, but knows nothing of others.</summary>
	private static string Explain(Exception e) => e switch
	{
		ZorvaException { DisplayMessage: { Length: > 0 } message } => message,
		IOException or ZorvaException when Http.GetErrorCode() != Http.HTTP_OK => Http.PopErrorText(),
		_ => Language.LT("エラーが発生しました。"),
	};

	private void Run(Action connect, HttpForm.ResultData result)
	{
		try
		{
			connect();
			result.Succeed = true;
		}
		catch (Exception e)
		{
			Log.Error(nameof(HttpForm), e);
			result.Error = Explain(e);
			result.Exception = e;
		}
		done_ = true;
	}
}
