using System;
using System.IO;
using System.Threading;
using data;
using system;
using ui;
using zorva.common.cfg;
using zorva.framework.data;
using zorva.framework.form;
using zorva.vessa.io;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

/// <summary>Loads the game and shows how far it has come. Then comes the title.</summary>
public class BootForm() : MyFormBase(FormStyles.Boot)
{
	private const int ATLAS_SIZE = 2048;

	private static readonly string[] DOTS = ["", ".", "..", "..."];
	private static readonly int TEXT_COLOR = Graphics.GetColorOfRGB(16, 23, 33);

	public override bool Init()
	{
		base.Init();
		// Nobody has to wait for servers that there aren't.
		if (ZorvaBase.OfflineMode || !ZorvaService.GetInstance().HasHost)
			ZorvaService.GetInstance().SetOfflineMode(true);
		R.Library.Zorvalib.resource.CheckWhole("zorvalib");
		R.Framework.Component.resource.CheckWhole("component");
		R.Framework.System.resource.CheckWhole("system");
		R.Boot.Load(null, null);

		ZvBootFormEngine engine = GetEngine<ZvBootFormEngine>();
		engine.AddLoading(LoadTables, "xls", 0);
		engine.AddLoading(CheckMaps, R.Map.Folder, 0);
		engine.AddLoading(static pack => Put(ref Resource.com, pack), Resource.RSRES_COM, 0);
		engine.AddLoading(static pack => Put(ref Resource.body, pack), Resource.RSRES_BODY, 0);
		engine.AddLoading(static pack => Put(ref Resource.bodyAnimal, pack), Resource.RSRES_BODY_ANIMAL, 0);
		engine.AddLoading(static pack => Put(ref Resource.vehicle, pack), Resource.RSRES_VEHICLE, 0);
		engine.AddLoading(PutChips, Resource.RSRES_CHIP, 0);
		engine.AddLoading(static pack => Put(ref Resource.chipTent, pack), Resource.RSRES_CHIP_TENT, 0);
		engine.AddLoading(static pack => Put(ref Resource.num, pack), Resource.RSRES_NUM, 0);
		engine.AddLoading(static pack => Put(ref Resource.uif, pack), Resource.RSRES_UIF, 0);
		engine.AddLoading(static pack => Put(ref Resource.game, pack), Resource.RSRES_GAME, 0);
		engine.AddLoading(static pack => Put(ref Resource.bodyBoushi, pack), Resource.RSRES_BODY_BOUSHI, 0);
		engine.AddLoading(static pack => Put(ref Resource.bodyKaban, pack), Resource.RSRES_BODY_KABAN, 0);
		engine.AddLoading(static pack => Put(ref Resource.title, pack), Resource.RSRES_TITLE, 0);
		engine.AddLoading(static pack => Put(ref Resource.schip, pack), Resource.RSRES_SCHIP, 0);
		engine.AddLoading(static pack => Put(ref Resource.@event, pack), Resource.RSRES_EVENT, 0);
		engine.AddLoading(static pack => Put(ref Resource.sound, pack), Resource.RSRES_SOUND, 0);
		engine.AddLoading(static (string _) => MakeAtlas(), "atlas", 0);
		engine.AddLoading(static (string _) => WarnOfLosses(), "end", 0);
		engine.OnLoadComplete = ShowTitle;
		return true;
	}

	public override void Draw(Graphics g)
	{
		const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
		base.Draw(g);
		int width = view_.GetGameWidth();
		int height = view_.GetGameHeight();
		(int x, int y) = (width / 2, height / 2);
		int progress = GetEngine<ZvBootFormEngine>().LoadingProgress;

		R.Boot.Bg.DrawRepeat(g, 0, 0, width + 1, height + 1, 0);
		R.Boot.Window.DrawAnchor(g, x, y - 20, 0, 0, CENTERED);
		if (draw_ % 100 < 40)
			R.Boot.Window.DrawAnchor(g, x, y - 20, draw_ / 4 % 10, 1, CENTERED);
		R.Boot.Window.DrawAnchor(g, x, y - 20, draw_ / 4 % 2, 2, CENTERED);
		DrawGauge(g, x, y + 42, progress, 100);

		string text = LT("ｱﾌﾟﾘ起動中");
		int textWidth = g.StringWidth(text);
		g.SetColor(TEXT_COLOR);
		g.DrawStringBold(text, x - textWidth / 2, y + 60, GUtil.COLOR_WHITE);
		g.DrawStringBold(DOTS[draw_ / 20 % DOTS.Length], x - textWidth / 2 + textWidth, y + 60, GUtil.COLOR_WHITE);
		draw_++;
	}

	/// <summary>Draws a bar that is filled up to a value.</summary>
	/// <param name="x">Its middle.</param>
	public static void DrawGauge(Graphics g, int x, int y, int val, int max)
	{
		Seb bar = R.Boot.Bar;
		x -= bar.GetBRect(0).Width / 2;
		bar.Draw(g, x, y, 0, -1);
		(int width, int height) = (bar.GetBRect(1).Width, bar.GetBRect(1).Height);
		g.PushImageClip(x + 3, y + 2, val * width / max, height);
		bar.Draw(g, x + 3, y + 2, 1, -1);
		g.PopImageClip();
	}

	/// <summary>When the game begins anew, the package is there already, perhaps with pictures in another language.</summary>
	private static void Put(ref ResourceManager slot, ResourceManager package)
	{
		slot?.Dispose();
		slot = package;
	}

	/// <summary>They lie open in a folder, which can lose one of its lists and still be loaded.</summary>
	private static void PutChips(ResourceManager package)
	{
		if (package.img is not { Length: > 0 } || package.seb is not { Length: > 0 })
			throw new PackageException(R.Chip.Folder);
		Put(ref Resource.chip, package);
	}

	private static void LoadTables(string name)
	{
		try
		{
			DataManager.LoadAllData(RecordStore.ReadRecord(AppData.RS_RESOURCE, Resource.RSRES_XLS));
		}
		catch (Exception e) when (e is not (ZorvaException or OperationCanceledException or ThreadInterruptedException))
		{
			throw new PackageException(name, e);
		}
	}

	/// <summary>They are read when a game begins. Then it would be late to find out that there are none.</summary>
	private static void CheckMaps(string name)
	{
		try
		{
			R.Map.Open().Dispose();
		}
		catch (Exception e) when (e is IOException or InvalidDataException)
		{
			throw new PackageException(name, e);
		}
	}

	/// <summary>The layers of a figure are drawn in turns, so they share a texture. The other packages come as a few large sheets.</summary>
	private static void MakeAtlas() => ImageAtlasManager.GetInstance().Expect(
		0, ATLAS_SIZE, [.. Resource.body.img, .. Resource.bodyBoushi.img, .. Resource.bodyKaban.img]);

	/// <summary>The game goes on without these. One message is enough, since the cure is the same.</summary>
	private static void WarnOfLosses()
	{
		if (!Language.HasPackArchive)
			PackageException.Warn(Language.PACK_ARCHIVE);
		else if (LetterSheet.Load() == null)
			PackageException.Warn(LetterSheet.FILE);
		else if (Resource.sound.LostSound is { } sound)
			PackageException.Warn(sound);
	}

	private void ShowTitle()
	{
		if (LanguageAddVersion())
			Config.LOCALIZE_FONT_SCALE = false;
		new SubForm(SubForm.TYPE_METHOD_LOADER).Update();
		formMan_.ChangeCurrentForm(apdat_.frmTitle_, false);
	}
}
