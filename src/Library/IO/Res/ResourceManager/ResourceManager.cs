using System;
using System.Collections.Generic;
using System.Linq;

namespace zorva.vessa.ui;

/// <summary>
/// A package of pictures, sprites and sounds, each found by its number in the package's lists. It may be loaded on every
/// thread; the main thread does the work, a little in each frame.
/// </summary>
public partial class ResourceManager
{
	// What the lists name, by their order.
	public const int RES_IMAGE = 0;
	public const int RES_SEB = 1;
	public const int RES_SOUND = 2;
	public const int RES_FIGURE = 3;
	public const int RES_ACT_TABLE = 4;
	public const int RES_TEXTURE = 5;
	public const int RES_GROUP = 6;

	/// <summary>The usual names of the lists.</summary>
	public static readonly string[] LIST_FILE = ["img.inf", "seb.inf", "snd.inf", "fig.inf", "act.inf", "tex.inf", "grp.inf"];

	// Empty where a list leaves out a number, or where something couldn't be loaded.
	public Image[] img = [];
	public Seb[] seb = [];
	public SoundBase[] sound = [];

	private string folderName_;

	/// <summary>Uses the usual list for each that isn't named; ".inf" can be left out.</summary>
	public ResourceManager(
		string imgList = null, string sebList = null, string sndList = null, string figList = null,
		string actList = null, string texList = null, string grpList = null)
	{
		listFile_ = [imgList, sebList, sndList, figList, actList, texList, grpList];
		for (int kind = 0; kind < listFile_.Length; kind++)
		{
			listFile_[kind] ??= LIST_FILE[kind];
			if (listFile_[kind] != "" && !listFile_[kind].Contains('.'))
				listFile_[kind] += ".inf";
		}
	}

	/// <summary>All packages that are in use.</summary>
	public static List<ResourceManager> All { get; } = [];

	/// <summary>Pictures that take the place of others, by the numbers of those.</summary>
	public Dictionary<int, Image> CustomImages { get; set; } = [];

	/// <summary>The picture to draw for a number.</summary>
	public Image GetImage(int texId) => CustomImages.GetValueOrDefault(texId) is { IsDisposed: false } image ? image : img[texId];

	/// <summary>Names the package's folder, under which atlases know its pictures.</summary>
	/// <param name="folderName">The name of its archive will do.</param>
	public void SetFolderName(string folderName)
	{
		int end = folderName.LastIndexOf('.');
		if (end < 0)
			end = folderName.LastIndexOf('/');
		folderName_ = end < 0 ? folderName : folderName[..end];
	}

	/// <summary>Null without one.</summary>
	public string GetFolderName() => folderName_;

	/// <summary>Frees all that was loaded.</summary>
	/// <param name="keepFileList">Keep what the lists name, to load it again by <see cref="LoadStart(byte[])"/>?</param>
	public void Dispose(bool keepFileList = false)
	{
		Action[] disposals =
		[
			.. sound.OfType<SoundBase>().Select(sound => (Action)sound.Dispose),
			.. seb.OfType<Seb>().Select(seb => (Action)seb.Dispose),
			.. img.OfType<Image>().Select(image => (Action)image.Dispose),
		];
		StartAsyncTask(SLICE, disposals, dispose => dispose());
		IApplication.OnUiThread(() => All.Remove(this));
		(img, seb, sound) = ([], [], []);
		if (!keepFileList)
			ResetLists();
		loadCnt_ = 0;
		loaded_ = false;
		CustomImages = [];
	}
}
