using System;
using System.IO;
using System.Text;
using Host;
using java.util;
using R.Library;
using zorva.common.cfg;
using zorva.vessa.surface;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>Lets the player choose a language. Many of them stand in two columns.</summary>
public class LanguageSelectForm : LibraryFormBase
{
	private const string EXPORT = "CSV出力";

	private const int TITLE_HEIGHT = 24;
	private const int CELL_WIDTH = 150;

	/// <summary>The number of languages that still fit into one column.</summary>
	private const int ONE_COLUMN = 6;

	private readonly string title_;
	private readonly string[] langs_;
	private readonly int index_;
	private readonly bool draw2rows_;
	private string[] results_ = new string[2];

	/// <param name="languages">Their names.</param>
	/// <param name="index">The one in use.</param>
	/// <param name="customPackLocation">Makes no difference.</param>
	public LanguageSelectForm(string[] languages, int index, string customPackLocation)
		: base(FORMID_LANGUAGESELECT)
	{
		title_ = $"Select Language({languages.Length})";
		langs_ = languages;
		index_ = select_ = index;
		draw2rows_ = languages.Length > ONE_COLUMN;
	}

	/// <summary>The number of the chosen language, or null if the player went back; and null.</summary>
	public string[] GetResults() => results_;

	public override bool Init()
	{
		SetSoftLabel(Config.DEBUG && Config.VESSA_EDITOR ? EXPORT : "", "戻る", null, null);
		return base.Init();
	}

	public override bool Update()
	{
		base.Update();
		MoveSelection();
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
		{
			results_[0] = select_.ToString();
			Pop();
		}
		else if (IsPushSoftLabel(EXPORT, 0))
			CreateLangPack();
		else if (IsPushSoftLabel("戻る", 0))
		{
			results_ = new string[2];
			Pop();
		}
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		float scale = g.GetScale();
		g.PushOrigin(0, 0, false);
		(int width, int height) = GetRenderSize(g);
		DrawShade(g, width, height, 128);
		// A small screen that is wider than high has no room for two columns in their full size.
		float shrink = draw2rows_ && width < 400 && width > height ? 0.75f : 1;
		g.Scale(scale * shrink);
		DrawList(g, shrink);
		g.Scale(scale);
		g.PopOrigin();
	}

	/// <summary>No touch reaches what lies below.</summary>
	protected override bool OnTouchEvent(TouchEvent e)
	{
		base.OnTouchEvent(e);
		return false;
	}

	private void MoveSelection()
	{
		int step = 0;
		if (!draw2rows_)
			step = (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
			step = -2;
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
			step = 2;
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
			step = -1;
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			step = 1;
		select_ = (select_ + langs_.Length + step) % langs_.Length;
	}

	/// <param name="shrink">The size of the context's pixels to those of touches.</param>
	private void DrawList(Graphics g, float shrink)
	{
		(int width, int height) = GetRenderSize(g);
		int columns = draw2rows_ ? 2 : 1;
		int rowHeight = draw2rows_ ? 26 : 28;
		int cellWidth = Math.Min(CELL_WIDTH, (width - 18) / columns);
		int windowWidth = cellWidth * columns + 2;
		int windowHeight = rowHeight * ((langs_.Length + columns - 1) / columns) + TITLE_HEIGHT;
		(int left, int top) = ((width - windowWidth) / 2, (height - windowHeight) / 2);
		DrawWindow(g, left, top, windowWidth, windowHeight, title_);
		for (int i = 0; i < langs_.Length; i++)
		{
			int x = left + i % columns * (windowWidth / 2);
			int y = top + TITLE_HEIGHT + i / columns * rowHeight;
			DrawLanguage(g, i, x, y, cellWidth);
			AddTouch(
				ID_DLGCMD, (int)(x * shrink), (int)(y * shrink), (int)(cellWidth * shrink), (int)(rowHeight * shrink),
				Tv(VALUE_SELECT, i));
		}
	}

	private void DrawLanguage(Graphics g, int index, int x, int y, int width)
	{
		const int MARGIN = 16;
		const int IN_USE = 3;
		bool lit = index == select_;
		(x, y, width) = (x + MARGIN, y + 6, width - 2 * MARGIN);
		if (index == index_)
			Zorvalib.Window.DrawHorizontalLayer(g, x - 2, y - 2, width + 4, IN_USE, 0);
		DrawPlate(g, x, y, width, lit);
		switch (langs_[index])
		{
			case "ไทย":
				DrawPicture(g, x + width / 2, y, 210);
				break;
			case "हिंदी":
				DrawPicture(g, x + width / 2, y, 252);
				break;
			default:
				DrawLabel(g, langs_[index], x, y, width);
				break;
		}
	}

	/// <summary>Draws the name of a language whose letters fonts may lack.</summary>
	/// <param name="top">Where it is in the picture of names.</param>
	private static void DrawPicture(Graphics g, int middle, int y, int top)
	{
		const int WIDTH = 152;
		const int SHRINK = 3;
		g.PushMatrix(Matrix.ScaleTemporary(1f / SHRINK, 1f / SHRINK, 0, 0));
		g.DrawImage(Zorvalib.img[Zorvalib.IMG_LANGUAGES], middle - WIDTH / SHRINK / 2, y + 1, 104, top, WIDTH, 42);
		g.PopMatrix();
	}

	/// <summary>Writes all texts of the game into tables, for translators.</summary>
	private void CreateLangPack()
	{
		const string FOLDER = "Localize/";
		(bool japanese, string suffix) = langs_[index_] switch
		{
			"日本語" => (true, null),
			"中文(简体)" => (true, "_SC"),
			"中文(繁體)" => (true, "_TC"),
			"한국어" => (true, "_ko"),
			_ => (false, null),
		};
		JCalendar now = JCalendar.GetInstance();
		int version = now.Get(JCalendar.YEAR) * 100 + now.Get(JCalendar.MONTH);
		Language.MakeLangPackTemplate(japanese, version, out string file, out string orgData, out string copyData);
		if (suffix != null)
			file = file.Replace("_ja", suffix);
		if (copyData == null)
			Write(file, orgData);
		else
		{
			string name = Path.GetFileNameWithoutExtension(file);
			Write(name + "(org).csv", orgData);
			Write(name + "(cpy).csv", copyData);
		}

		static void Write(string name, string table)
		{
			Machine.Current.Files.Write(FOLDER + name, Encoding.UTF8.GetBytes(table.ReplaceLineEndings("\r\n")));
			Log.Info($"outputCSV[{FOLDER}{name}]");
		}
	}
}
