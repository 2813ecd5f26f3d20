using System;
using System.Collections.Generic;
using java.lang;
using java.util;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.view;

/// <summary>The surface with the maker's own adverts, in turn. It lies where others would, or below the window.</summary>
public class ZvGameBanner : SurfaceBase
{
	private const string ARCHIVE = "banner.dat";
	private const string FRIEND_TEXT = "friend_banner.txt";

	/// <summary>The one that invites friends. It comes first.</summary>
	private const int FRIEND = 0;

	/// <summary>Milliseconds until the next one comes.</summary>
	private const int DURATION = 20_000;

	private static readonly string[] FILENAMES =
	[
		"friend_banner_00.png", "portal_banner_00.png", "portal_banner_01.png", "portal_banner_02.png", "portal_banner_03.png",
		"portal_banner_04.png",
	];

	private static ZvGameBanner instance_;

	private readonly JRandom random_ = new(JSystem.CurrentTimeMillis());

	/// <summary>Null while none is shown.</summary>
	private Image image_;
	private int current_ = NONE;

	/// <summary>When the next one is due, in milliseconds.</summary>
	private long nextTime_;

	/// <summary>What friends are invited with.</summary>
	private string friendBanner_;

	public ZvGameBanner() => instance_ = this;

	/// <summary>Null before there is one.</summary>
	public static ZvGameBanner GetInstance() => instance_;

	public override bool IsGameSurface() => false;

	/// <summary>A turn of the screen changes nothing that the strip remembers.</summary>
	public override void RotateClear()
	{
	}

	/// <summary>Does it lie inside the window?</summary>
	public bool Visible() => GetY() < IApplication.GetCurrentApp().GetHeight();

	/// <summary>Shows another one. Without another, the present one stays.</summary>
	public void Load()
	{
		nextTime_ = JSystem.CurrentTimeMillis() + DURATION;
		if (!Storage.Exists(Storage.MEDIA_RESOURCE, ARCHIVE))
			return;
		try
		{
			using JarInflater archive = new(Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE));
			friendBanner_ = JString.New(archive.GetData(FRIEND_TEXT));
			List<int> others = FindOthers(archive);
			if (others.Count == 0)
				return;
			int next = others[random_.NextInt(others.Count)];
			Image image = Image.Load(archive.GetData(FILENAMES[next]), Image.Format.ARGB32, Image.Filter.Bilinear);
			Unload();
			(image_, current_) = (image, next);
		}
		catch (Exception e)
		{
			Log.Info(ARCHIVE, e);
		}
	}

	public void Unload()
	{
		image_?.Dispose();
		(image_, current_) = (null, NONE);
	}

	protected override void Draw(Graphics g)
	{
		if (!Visible())
		{
			Unload();
			return;
		}
		if (JSystem.CurrentTimeMillis() >= nextTime_)
			Load();
		g.FillRect(GetX(), GetY(), GetWidth(), GetHeight(), Graphics.BLACK);
		if (image_ == null)
			return;
		float width = (float)GetHeight() / image_.GetHeight() * image_.GetWidth();
		float x = (GetWidth() - width) / 2;
		if (!CheckFirstTouch(0))
			g.SetRenderMode(Graphics.OP_ADD, 240, 15);
		g.DrawScaledImage(image_, GetX() + x, GetY(), width, GetHeight(), 0, 0, image_.GetWidth(), image_.GetHeight());
		g.SetRenderMode();
		AddTouchComponent(0, (int)x, 0, (int)width, GetHeight(), current_, null);
	}

	protected override void OnTouchEvent(TouchEvent evt)
	{
		if (evt.type != TouchEvent.TYPE_CLICK)
			return;
		if (evt.component.value == FRIEND)
			ZorvaPlugin.ShowShareChooser(GetInvitation(), null, null);
		else
			Canvas.OpenBrowser(Config.URL_SITE);
	}

	private string GetInvitation() => $"{friendBanner_}\nhttps://{Config.PORTAL_HOST}/friend/?gm={Config.PID}&dl=store\n\n";

	/// <summary>Those that may come next: first the one for friends, if there is one, then all but the present one.</summary>
	private List<int> FindOthers(JarInflater archive)
	{
		List<int> others = [];
		for (int i = 0; i < FILENAMES.Length; i++)
		{
			if (i != current_ && archive.Exist(FILENAMES[i]))
				others.Add(i);
		}
		return image_ == null && others.Contains(FRIEND) ? [FRIEND] : others;
	}
}
