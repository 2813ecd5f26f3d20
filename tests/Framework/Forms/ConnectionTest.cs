/*
 * Drives the form that waits for a server and the forms that choose a language, over one game
 * form. The constructor lays out the language files, starts the game and loads the pictures. Tests
 * then push a form or draw a button, tap or press keys, and look at which form is on top, what is
 * drawn and which dialogs appeared. Answers to dialogs are given in advance, before the frames
 * that show them.
 */
using System;
using System.Numerics;
using System.Text;
using System.Threading;
using Host;
using Xunit;
using zorva.framework.form;
using zorva.framework.system.form;
using zorva.vessa.io;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests;

/// <summary>Waiting for servers, and the list of languages, which may ask for some.</summary>
public sealed class ConnectionTest : GameTest
{
	private readonly TestForm game_ = new();

	public ConnectionTest()
	{
		// The language is kept in static fields, which outlive a test, so they are reset before
		// the files of this one are set.
		Language.InitStaticFields();
		SetArchive("xls.dat", ("English.lproj/text.txt", ""), ("English.lproj/softkey.txt", ""));
		machine_.Files.Content["language_pack_format.txt"] = [];
		SetArchive("language.dat", ("config.inf", "[global settings]\nflag=switch"));
		Start(game_);
		LibraryPictures.Show(12, 12);
		machine_.Step(2);
	}

	[Theory]
	[InlineData(false, true, "True")]
	[InlineData(true, false, "False No server is set up for \"\"")]
	// The player has heard of it.
	[InlineData(true, true, null)]
	public void WhoeverConnectsHearsHowItWent(bool fail, bool tellPlayer, string? expected)
	{
		string? heard = null;
		using ManualResetEventSlim answered = new();
		// Runs apart from the frames: it blocks on answered while the test goes on stepping. The
		// count it adds must reach the callback, or a "?" is appended to what was heard.
		HttpForm.HttpMethod connect = (_, data) =>
		{
			data.Add("count", 7);
			answered.Wait();
			if (fail)
				Http.Connect("", null, false);
		};
		forms_.Push(new HttpForm(connect, (_, data) => heard = $"{data.Succeed} {data.Exception?.Message}".Trim() + (data.HasKey("count") ? "" : "?"))
		{
			ProcessError = tellPlayer,
		});
		// However many frames pass, the form stays on top until the connection method has
		// returned.
		machine_.Step(20);
		Assert.IsType<HttpForm>(forms_.GetTopForm());
		Assert.Contains("Transmission", machine_.DrawnText);
		machine_.Dialogs.Answer(0);
		answered.Set();
		RunUntil(game_);
		Assert.Equal(expected, heard);
		// The failure is told once: either the callback hears it, or a dialog shows it and the
		// callback is never called.
		Assert.Equal(expected == null ? "接続先のサーバーが設定されていません" : null, machine_.Dialogs.Shown.Count == 0 ? null : machine_.Dialogs.Shown[0].Text);
	}

	[Theory]
	[InlineData("Down Enter", Language.ZORVA_ENGLISH, 1)]
	[InlineData("English", Language.ZORVA_ENGLISH, 1)]
	[InlineData("Enter", Language.ZORVA_JAPANESE, 0)]
	[InlineData("Down Escape", Language.ZORVA_JAPANESE, 0)]
	public void AButtonOpensTheListOfLanguages(string steps, string expected, int changes)
	{
		int changed = 0;
		// Without an engine that passes touches on, the button would be drawn but no tap would
		// reach it.
		game_.SetEngine(new Title());
		game_.Drawing = g => LanguageForm.DrawButton(g, () => changed++, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		// One frame has to draw the button before it can be tapped.
		machine_.Step();
		Tap(new Vector2(machine_.Window.Width, machine_.Window.Height) / 2 + new Vector2(5));
		Assert.IsType<LanguageSelectForm>(forms_.GetTopForm());
		foreach (string step in steps.Split(' '))
		{
			// A step that names a key is pressed; another, such as "English", is looked up on the
			// screen and tapped.
			if (Enum.TryParse(step, out Key key))
				machine_.Input.Strike(key);
			else
				Tap(machine_.Find(step));
			machine_.Step(3);
		}
		Assert.Same(game_, forms_.GetTopForm());
		// Confirming the language already in use, or leaving with Escape, doesn't call the
		// callback.
		Assert.Equal((expected, changes), (Language.GetLanguagePackFile(), changed));
		// Puts the static language back, so that later tests start in the usual one.
		Language.SetLanguagePack(Language.ZORVA_JAPANESE, null, false);
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void TheTitlesEngineAnswersOnlyItsOwnButton(bool own)
	{
		const int MIDDLE = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
		ZvTitleFormEngine engine = game_.SetEngine(new ZvTitleFormEngine());
		game_.Drawing = g => engine.DrawLanguageButtonIfNeeded(g, MIDDLE);
		machine_.Step();
		// Draws a foreign button at the same place after the engine has drawn its own once. The
		// engine must go by what was drawn last, not by the place.
		if (!own)
			game_.Drawing = g => LanguageForm.DrawButton(g, null, MIDDLE);
		machine_.Step();
		Tap(new Vector2(machine_.Window.Width, machine_.Window.Height) / 2 + new Vector2(5));
		Assert.Equal(own, forms_.GetTopForm() is LanguageSelectForm);
	}

	[Theory]
	[InlineData("\"@title\",\"Old\"\n\"@language\",\"xx\"", true)]
	[InlineData("\"@title\",\"Old\"", false)]
	public void ThePlayersOwnPackIsInTheListIfItCanBeRead(string pack, bool listed)
	{
		PlayerPrefs.SetString("_language_pack_location", "https://example.org/pack.csv");
		Storage.Write(Storage.MEDIA_DATAFOLDER, Language.CUSTOM_LANG_FILE, Encoding.UTF8.GetBytes(pack));
		forms_.Push(new LanguageForm());
		machine_.Step(3);
		Assert.Equal(listed, machine_.DrawnText.Contains("Old@"));
		Assert.Contains("English", machine_.DrawnText);
	}

	[Fact]
	public void AFailedDownloadOffersTheListAgain()
	{
		LanguageForm form = new();
		forms_.Push(form);
		machine_.Step(3);
		machine_.Dialogs.Answer(0);
		// As a phone's list answers.
		LanguageSelectForm list = (LanguageSelectForm)forms_.GetTopForm();
		(list.GetResults()[0], list.GetResults()[1]) = ("-1", "file:///etc/passwd");
		// Closes the list with the results set above, as if the player had chosen them.
		list.Pop();
		RunUntil(null);
		Assert.Equal("ｴﾗｰ", Assert.Single(machine_.Dialogs.Shown).Title);
		machine_.Step(5);
		Assert.IsType<LanguageSelectForm>(forms_.GetTopForm());
		// The form below the list is a new one: the failed form is replaced, not used again.
		Assert.NotSame(form, forms_.GetForm(forms_.Count - 2));
	}

	private void Tap(Vector2 place)
	{
		machine_.Input.Click(place.X, place.Y);
		machine_.Step(5);
	}

	private void SetArchive(string name, params (string Name, string Text)[] members)
	{
		JarWriter jar = new();
		foreach ((string member, string text) in members)
			jar.Add(member, Encoding.UTF8.GetBytes(text));
		machine_.Files.Content[name] = jar.ToByteArray();
	}

	/// <summary>Runs frames until a form is on top, or if there is none, until the player was told something.</summary>
	private void RunUntil(ZvFormBase? form) => Assert.True(SpinWait.SpinUntil(
		() =>
		{
			// SpinUntil tests this condition again and again, and each test runs one frame. After
			// a minute it gives false and the assertion fails.
			machine_.Step();
			return form == null ? machine_.Dialogs.Shown.Count > 0 : forms_.GetTopForm() == form;
		},
		TimeSpan.FromMinutes(1)));

	private sealed class Title : FormEngine
	{
		public override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);
	}
}
