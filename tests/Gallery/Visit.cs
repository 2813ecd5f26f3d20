using System.Collections.Generic;
using System.Globalization;
using System.IO;
using Host;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.ui;

namespace Gallery;

/// <summary>
/// Goes through the gallery, at first in English. Page up and down turn the pages, L changes the language. T begins a tour: it shows every page in all
/// languages and sizes of the window, and takes a picture of each.
/// </summary>
internal sealed class Visit : Guide
{
	private const string FOLDER = "out/gallery";

	/// <summary>Updates until a page rests.</summary>
	private const int PATIENCE = 22;

	private static readonly (int Width, int Height)[] SIZES = [(480, 800), (1280, 720), (1920, 1080)];

	private int page_ = -1;

	protected override void OnStart()
	{
		base.OnStart();
		Language.SetLanguagePack(Language.ZORVA_ENGLISH, null, false);
	}

	protected override IEnumerable<int>? Choose(IInput input)
	{
		if (input.IsPressed(Key.T))
			return Tour();
		if (input.IsPressed(Key.PageDown) || input.IsPressed(Key.PageUp))
			Show((page_ + (input.IsPressed(Key.PageDown) ? 1 : Catalogue.PAGES.Length - 1)) % Catalogue.PAGES.Length);
		else if (input.IsPressed(Key.L))
			Language.SetLanguagePack(LANGUAGES[Language.Japanese() ? 1 : 0], null, false);
		return null;
	}

	/// <summary>The whole tour. In between it tells for how many updates to wait.</summary>
	private IEnumerable<int> Tour()
	{
		if (Directory.Exists(FOLDER))
			Directory.Delete(FOLDER, true);
		foreach ((int Width, int Height) size in SIZES)
		{
			foreach (int wait in Resize(size))
				yield return wait;
			foreach (string language in LANGUAGES)
			{
				Language.SetLanguagePack(language, null, false);
				for (int page = 0; page < Catalogue.PAGES.Length; page++)
				{
					Show(page);
					yield return PATIENCE;
					Save(Path.Join(FOLDER, string.Create(
						CultureInfo.InvariantCulture, $"{size.Width}x{size.Height}-{Shorten(language)}-{page:00}-{Catalogue.PAGES[page].Name}.png")));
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
