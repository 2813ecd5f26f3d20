using System;
using System.Collections.Generic;
using System.IO;
using Host;
using zorva.framework;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Gallery;

/// <summary>Leads through the pages of a program and takes pictures of them. Errors while drawing are only logged, but here they count.</summary>
internal abstract class Guide : ZvMain, LogListener
{
	protected static readonly string[] LANGUAGES = [Language.ZORVA_JAPANESE, Language.ZORVA_ENGLISH];

	private IEnumerator<int>? tour_;

	/// <summary>Updates until the tour goes on.</summary>
	private int wait_;
	private string? error_;

	public void OnRecvLog(string log) => error_ ??= log;

	protected override void OnStart()
	{
		base.OnStart();
		Log.SetListener(this);
	}

	protected override void OnUpdate()
	{
		if (error_ != null)
			throw new InvalidOperationException(error_);
		if (tour_ == null)
			tour_ = Choose(Machine.Current.Input)?.GetEnumerator();
		else if (wait_-- <= 0)
		{
			if (tour_.MoveNext())
				wait_ = tour_.Current;
			else
				tour_ = null;
		}
		base.OnUpdate();
	}

	/// <summary>Does what the pressed keys want. What takes longer is a tour, which tells for how many updates to wait.</summary>
	protected abstract IEnumerable<int>? Choose(IInput input);

	protected static IEnumerable<int> Resize((int Width, int Height) size)
	{
		IWindow window = Machine.Current.Window;
		window.Resize(size.Width, size.Height);
		while ((window.Width, window.Height) != size)
			yield return 1;
	}

	/// <summary>Two letters for the names of pictures.</summary>
	protected static string Shorten(string language) => language[1..3].ToLowerInvariant();

	/// <summary>Takes a picture of the window.</summary>
	protected static void Save(string file)
	{
		IWindow window = Machine.Current.Window;
		Picture picture = Machine.Current.Drawing.Read(new PixelRect(0, 0, window.Width, window.Height));
		Directory.CreateDirectory(Path.GetDirectoryName(file)!);
		File.WriteAllBytes(file, Machine.Current.Pictures.EncodePng(picture));
	}
}
