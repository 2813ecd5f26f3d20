using System.Text;
using java.util;
using zorva.vessa.ui;
using zorva.vessa.util;

/// <summary>Languages on a device of their own, which speaks Japanese until a test says otherwise.</summary>
public abstract class LanguageTest : ApplicationTest
{
	protected LanguageTest() => SetDevice("ja", "JP");

	public override void Dispose()
	{
		base.Dispose();
		Forget();
	}

	/// <summary>Starts anew on a device with another locale.</summary>
	protected void SetDevice(string language, string country = "")
	{
		machine_.Surroundings.Language = language;
		machine_.Surroundings.Country = country;
		Forget();
	}

	protected void SetContent(string name, string text) => machine_.Files.Content[name] = Encoding.UTF8.GetBytes(text);

	/// <summary>Packs texts into an archive.</summary>
	protected void SetArchive(string name, params (string Name, string Text)[] members)
	{
		JarWriter jar = new();
		foreach ((string member, string text) in members)
			jar.Add(member, Encoding.UTF8.GetBytes(text));
		machine_.Files.Content[name] = jar.ToByteArray();
	}

	protected static byte[] Bytes(params string[] lines) => Encoding.UTF8.GetBytes(string.Join('\n', lines));

	private static void Forget()
	{
		JLocale.defaultLocale = null;
		Language.InitStaticFields();
		Language.SetNewLanguageState(Language.LANGUAGENEW_STATE_INIT);
		Language.forceTranslateTable_ = null;
	}
}
