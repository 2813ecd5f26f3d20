using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using Host;
using zorva.framework;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Gallery;

/// <summary>
/// Goes through the gallery, at first in English. Page up and down turn the pages, L changes the language. T begins a tour: it shows every page in all
/// languages and sizes of the window, and takes a picture of each.
/// </summary>
internal sealed class Visit : ZvMain, LogListener
{
	private const string FOLDER = "out/gallery";

	/// <summary>Updates until a page rests.</summary>
	private const int PATIENCE = 22;

	private static readonly (int Width, int Height)[] SIZES = [(480, 800), (1280, 720), (1920, 1080)];
	private static readonly string[] LANGUAGES = [Language.ZORVA_JAPANESE, Language.ZORVA_ENGLISH];

	private IEnumerator<int>? tour_;

	/// <summary>Updates until the tour goes on.</summary>
	private int wait_;
	private int page_ = -1;
	private string? error_;

	/// <summary>Errors while drawing are only logged, but here they count.</summary>
	public void OnRecvLog(string log) => error_ ??= log;

	protected override void OnStart()
	{
		base.OnStart();
		Log.SetListener(this);
		Language.SetLanguagePack(Language.ZORVA_ENGLISH, null, false);
	}

	protected override void OnUpdate()
	{
		if (error_ != null)
			throw new InvalidOperationException(error_);
		IInput input = Machine.Current.Input;
		if (tour_ != null)
			GoOn();
		else if (input.IsPressed(Key.T))
			tour_ = Tour().GetEnumerator();
		else if (input.IsPressed(Key.PageDown) || input.IsPressed(Key.PageUp))
			Show((page_ + (input.IsPressed(Key.PageDown) ? 1 : Catalogue.PAGES.Length - 1)) % Catalogue.PAGES.Length);
		else if (input.IsPressed(Key.L))
			Language.SetLanguagePack(LANGUAGES[Language.Japanese() ? 1 : 0], null, false);
		base.OnUpdate();
	}

	private void GoOn()
	{
		if (wait_-- > 0)
			return;
		if (tour_!.MoveNext())
			wait_ = tour_.Current;
		else
			tour_ = null;
	}

	/// <summary>The whole tour. In between it tells for how many updates to wait.</summary>
	private IEnumerable<int> Tour()
	{
		IWindow window = Machine.Current.Window;
		if (Directory.Exists(FOLDER))
			Directory.Delete(FOLDER, true);
		Directory.CreateDirectory(FOLDER);
		foreach ((int width, int height) in SIZES)
		{
			window.Resize(width, height);
			while ((window.Width, window.Height) != (width, height))
				yield return 1;
			foreach (string language in LANGUAGES)
			{
				Language.SetLanguagePack(language, null, false);
				for (int page = 0; page < Catalogue.PAGES.Length; page++)
				{
					Show(page);
					yield return PATIENCE;
					string name = string.Create(
						CultureInfo.InvariantCulture, $"{width}x{height}-{language[1..3].ToLowerInvariant()}-{page:00}-{Catalogue.PAGES[page].Name}.png");
					Picture picture = Machine.Current.Drawing.Read(new PixelRect(0, 0, width, height));
					File.WriteAllBytes(Path.Join(FOLDER, name), Machine.Current.Pictures.EncodePng(picture));
				}
			}
		}
		FormManager.GetInstance().ChangeCurrentForm(new InputPage(), false);
	}

	private void Show(int page)
	{
		page_ = page;
		GalleryPad.Wanted = null;
		ZvGamePad.GetInstance().PullFullPad = false;
		FormManager forms = FormManager.GetInstance();
		forms.RemoveAllForms();
		forms.ChangeCurrentForm(Catalogue.PAGES[page].Make(), false);
	}
}
