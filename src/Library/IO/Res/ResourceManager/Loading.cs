using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Threading;
using Host;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// The first time, a package loads what is its own. After that, every archive that it is given fills the entries that the package
// shares with others.
public partial class ResourceManager
{
	/// <summary>Has the package been loaded once?</summary>
	private bool loaded_;

	/// <summary>Was a picture or a sprite missing or damaged?</summary>
	private bool hasGaps_;

	/// <summary>How many entries are done. Screens show it while another thread loads.</summary>
	private volatile int loadCnt_;

	/// <summary>For how many milliseconds loading may hold up a frame.</summary>
	public static int YieldTime { get; set; } = 150;

	/// <summary>The file of the first sound that is silent since it is missing or damaged; null if there is none.</summary>
	public string LostSound { get; private set; }

	/// <summary>Number of entries.</summary>
	public int GetProgTotal() => list_.Sum(list => list.Length);

	/// <summary>Number of entries that are done.</summary>
	public int GetProgNow() => loadCnt_;

	/// <summary>How many percent of the entries are done.</summary>
	public int GetProgLevel() => GetProgTotal() is > 0 and int total ? loadCnt_ * 100 / total : 0;

	/// <summary>Loads an archive.</summary>
	/// <param name="data">The archive.</param>
	/// <param name="m3dVer">The form of 3D models, which packages no longer have.</param>
	public void Load(byte[] data, int m3dVer = 0)
	{
		using JarInflater jar = new(data);
		Load(jar, m3dVer);
	}

	/// <summary>Loads a packaged folder, or the archive of that name. A missing one is empty.</summary>
	/// <exception cref="PackageException">It is damaged.</exception>
	/// <inheritdoc cref="Load(byte[], int)"/>
	public void Load(string directory, int m3dVer = 0)
	{
		int end = directory.LastIndexOf('.');
		string name = end < 0 ? directory : directory[..end];
		try
		{
			using JarInflater jar = new(name);
			if (!listFile_.Any(jar.Exist))
				Log.Error($"There is no package {name}");
			Load(jar, m3dVer);
		}
		catch (Exception e) when (e is not (OperationCanceledException or ThreadInterruptedException))
		{
			throw new PackageException(name, e);
		}
	}

	/// <summary>Loads the archive of a record, from which the pictures will be read when they are drawn.</summary>
	/// <inheritdoc cref="Load(byte[], int)"/>
	public void Load(int rsId, int rcId, int m3dVer = 0)
	{
		using JarInflater jar = new(RecordStore.ReadRecord(rsId, rcId));
		LoadReady(jar);
		LoadStart(jar, (rsId, rcId));
	}

	/// <summary>Loads an archive that a code module carries, or else the packaged file of that name.</summary>
	public void Load(Assembly assembly, string name)
	{
		using JarInflater jar = new(assembly, name);
		Load(jar);
	}

	/// <summary>Loads an archive, and leaves it open.</summary>
	/// <inheritdoc cref="Load(byte[], int)"/>
	public void Load(JarInflater jar, int m3dVer = 0)
	{
		LoadReady(jar);
		LoadStart(jar, null);
	}

	/// <summary>For a package that the game can't do without.</summary>
	/// <param name="name">What the player is told.</param>
	/// <exception cref="PackageException">It is empty, or not all of its pictures and sprites could be loaded.</exception>
	public void CheckWhole(string name)
	{
		if (hasGaps_ || GetProgTotal() == 0)
			throw new PackageException(name);
	}

	/// <summary>Reads the lists of an archive. They can be changed before <see cref="LoadStart(byte[])"/> loads what they name.</summary>
	public void LoadReady(byte[] data)
	{
		using JarInflater jar = new(data);
		LoadReady(jar);
	}

	public void LoadStart(byte[] data)
	{
		using JarInflater jar = new(data);
		LoadStart(jar, null);
	}

	private void LoadReady(JarInflater jar)
	{
		if (loaded_)
			return;
		Dispose();
		if (folderName_ == null && jar.GetDirectory() is { } directory)
			SetFolderName(directory);
		ReadLists(jar);
	}

	/// <param name="jar">What to load from.</param>
	/// <param name="record">The archive's record, if it has one.</param>
	private void LoadStart(JarInflater jar, (int RsId, int RcId)? record)
	{
		if (!loaded_)
		{
			img = new Image[list_[RES_IMAGE].Length];
			seb = new Seb[list_[RES_SEB].Length];
			sound = new SoundBase[list_[RES_SOUND].Length];
		}
		IApplication.OnUiThread(() =>
		{
			if (!All.Contains(this))
				All.Add(this);
		});
		Dictionary<string, Seb> sprites = [];
		loadCnt_ = 0;
		StartAsyncTask(
			YieldTime,
			[
				.. from kind in new[] { RES_IMAGE, RES_SEB, RES_SOUND }
					from number in Enumerable.Range(0, list_[kind].Length)
					select (kind, number),
			],
			LoadEntry);
		SendToAtlases();
		loaded_ = true;

		void LoadEntry((int Kind, int Number) place)
		{
			loadCnt_++;
			string entry = list_[place.Kind][place.Number];
			if (string.IsNullOrEmpty(entry) || IsShared(entry) != loaded_)
				return;
			if (loaded_)
				entry = entry[(entry.LastIndexOfAny(['/', '\\']) + 1)..];
			string file = entry.Split(',')[0].Trim();
			if (loaded_ && !jar.Exist(file))
				return;
			switch (place.Kind)
			{
				case RES_IMAGE:
					img[place.Number] = LoadImage(jar, record, file, ImageOptions.Parse(entry));
					break;
				case RES_SEB:
					seb[place.Number] = LoadSeb(jar, file, entry, sprites);
					break;
				default:
					sound[place.Number] = LoadSound(jar, entry);
					break;
			}
		}
	}

	/// <summary>
	/// Does something with every item on the main thread, and lets the game go on now and then when the caller runs on another.
	/// </summary>
	/// <param name="yieldTime">For how many milliseconds a frame may be held up.</param>
	private static void StartAsyncTask<T>(int yieldTime, T[] items, Action<T> method)
	{
		IClock clock = Machine.Current.Clock;
		for (int next = 0; next < items.Length;)
			IApplication.OnUiThread(() =>
			{
				double start = clock.Monotonic;
				do
					method(items[next++]);
				while (next < items.Length && clock.Monotonic - start < yieldTime);
			});
	}
}
