using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using form;
using Gallery;
using Host;
using main;
using ui;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Album;

/// <summary>
/// Waits on the title. T begins the tour, which takes a picture of each page in all languages and sizes of the window, and ends on
/// the <see cref="LastPage"/>. With FOUND=0 nothing was found yet, and with FOUND=1000 one thing of each kind. B lets the <see cref="Builder"/> work. Page up and down turn the pages, for a closer look.
/// </summary>
internal sealed class Visit : Guide
{
	private const string FOLDER = "out/album";

	/// <summary>Updates until a page rests.</summary>
	private const int PATIENCE = 30;

	private static readonly (int Width, int Height) WIDE = (1280, 720);
	private static readonly (int Width, int Height) TALL = (480, 800);
	private static readonly (int Width, int Height)[] SIZES = [WIDE, (800, 600), TALL, (360, 640)];

	/// <summary>All that the name of a picture has to have. "lists|tours" is a word that means one of both.</summary>
	private static readonly string words_ = Environment.GetEnvironmentVariable("ALBUM") ?? "";

	private int page_ = -1;

	public Visit() => Settings = new MyConfig();

	private static FormManager Forms => FormManager.GetInstance();

	protected override void OnStart()
	{
		base.OnStart();
		Config.PRINT = true;
	}

	protected override IEnumerable<int>? Choose(IInput input) =>
		input.IsPressed(Key.T) ? Lead(Tour())
		: input.IsPressed(Key.B) ? Lead(Build())
		: input.IsPressed(Key.PageDown) ? Turn(1)
		: input.IsPressed(Key.PageUp) ? Turn(-1)
		: null;

	/// <summary>Ends on the last page, if there was any.</summary>
	private static IEnumerable<int> Lead(IEnumerable<int> tour)
	{
		bool isEmpty = true;
		foreach (int wait in tour)
		{
			isEmpty = false;
			yield return wait;
		}
		if (isEmpty)
			throw new InvalidOperationException($"No page has these words: {words_}");
		Forms.ChangeCurrentForm(new LastPage(), false);
	}

	/// <summary>The whole tour. In between it tells for how many updates to wait.</summary>
	private static IEnumerable<int> Tour()
	{
		foreach (string language in LANGUAGES)
			foreach (int wait in Tour(false, language, SIZES))
				yield return wait;
		foreach (int wait in Tour(true, LANGUAGES[0], SIZES[..1]))
			yield return wait;
	}

	/// <param name="scenes">Other camps than the player's, or all the rest?</param>
	private static IEnumerable<int> Tour(bool scenes, string language, (int Width, int Height)[] sizes)
	{
		Page[] all = [.. Chapter.All.Where(page => page.IsScene == scenes)];
		if (!all.Any(page => sizes.Any(size => IsWanted(GetName(page.Name, language, size)))))
			yield break;
		foreach (int wait in Begin(language))
			yield return wait;
		foreach ((int Width, int Height) size in sizes)
		{
			Page[] pages = [.. all.Where(page => IsWanted(GetName(page.Name, language, size)))];
			if (pages.Length == 0)
				continue;
			foreach (int wait in Resize(size))
				yield return wait;
			foreach (Page page in pages)
			{
				foreach (int wait in Open(page))
					yield return wait;
				yield return PATIENCE;
				if (Environment.GetEnvironmentVariable("FOUND") == null || Forms.GetTopForm() != AppData.GetInstance().frmGame_)
					Save(Path.Join(FOLDER, GetName(page.Name, language, size)));
			}
		}
		// The last window may still have something to say.
		while (CloseTop())
			yield return 1;
	}

	/// <summary>Only some pictures are taken for who works on them.</summary>
	private static bool IsWanted(string name) => Array.TrueForAll(
		words_.Split(' '),
		words => Array.Exists(words.Split('|'), word => name.Contains(word, StringComparison.Ordinal)));

	/// <summary>Lets somebody build, in all languages, in a wide and a tall window. Only the first time he tries everything.</summary>
	private static IEnumerable<int> Build()
	{
		int interval = 1;
		foreach (string language in LANGUAGES)
		{
			foreach ((int Width, int Height) size in ((int, int)[])[WIDE, TALL])
			{
				if (!IsWanted(GetName("", language, size)))
					continue;
				Builder builder = new(name => Save(Path.Join(FOLDER, GetName(name, language, size))), interval);
				interval = 8;
				foreach (int wait in Begin(language).Concat(Resize(size)).Concat(builder.Work()))
					yield return wait;
			}
		}
	}

	/// <summary>Starts the game anew, and plays.</summary>
	private static IEnumerable<int> Begin(string language)
	{
		Language.SetLanguagePack(language, null, false);
		ZorvaEngine.GetInstance().Reboot();
		while (Forms.GetTopForm() is not TitleForm)
			yield return 1;
		Begin();
	}

	private static string GetName(string page, string language, (int Width, int Height) size) =>
		string.Create(CultureInfo.InvariantCulture, $"{page}-{Shorten(language)}-{size.Width}x{size.Height}.png");

	private IEnumerable<int> Turn(int step)
	{
		if (page_ == -1)
			Begin();
		Page[] pages = [.. Chapter.All];
		page_ = (page_ + step + pages.Length) % pages.Length;
		return Open(pages[page_]);
	}

	private static IEnumerable<int> Open(Page page)
	{
		while (CloseTop())
			yield return 1;
		if (!Try(page.Open))
			yield break;
		yield return 5;
		if (!Try(page.Then))
			yield break;
		for (int i = 0; i < page.Presses; i++)
		{
			yield return 5;
			Canvas.GetInstance().KeyClick(Canvas.KEY_SELECT);
		}
	}

	/// <returns>False when the game that was asked for has nothing to show there.</returns>
	private static bool Try(Action? act)
	{
		try
		{
			act?.Invoke();
			return true;
		}
		catch (Exception e) when (Environment.GetEnvironmentVariable("FOUND") != null && e is (InvalidOperationException or ArgumentException))
		{
			return false;
		}
	}

	private static void Begin()
	{
		AppData game = AppData.GetInstance();
		RichGame.Begin(int.Parse(Environment.GetEnvironmentVariable("FOUND") ?? "2", CultureInfo.InvariantCulture));
		game.frmGame_ = new GameForm();
		game.frmShop_ = new ShopForm();
		Forms.ChangeCurrentForm(game.frmGame_, false);
	}

	/// <returns>Was there anything above the camp?</returns>
	private static bool CloseTop()
	{
		if (Forms.GetTopForm() == AppData.GetInstance().frmGame_)
			return false;
		Forms.GetTopForm().Pop();
		return true;
	}
}
