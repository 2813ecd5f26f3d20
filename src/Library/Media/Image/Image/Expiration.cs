using System.Collections.Generic;
using System.Linq;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Memory is bounded by giving up pictures that nobody has drawn for a while, or the oldest when there are too many. Those
// that have a source load again when they are next drawn; the others are disposed. What lies in an atlas stays: it would free
// nothing.
public partial class Image
{
	/// <summary>The pictures that may be given up, in the order in which they were loaded. Main thread only.</summary>
	private static readonly List<Image> sourceImageList_ = [];

	private static int sourceImageMaxCount_;
	private static int sourceImageMaxPixels_;
	private static int sourceImageValidateFrames_;

	/// <summary>Keeps the picture however long nobody draws it.</summary>
	internal bool lockExpiration_;

	private int localSourceImageValidateFrames_ = -1;
	private bool isCreateImage_;

	/// <summary>Limits the number of loaded pictures; 0 for no limit.</summary>
	public static void SetSourceImageMaxCount(int max) => sourceImageMaxCount_ = max;

	/// <summary>Limits the pixels of all loaded pictures together; 0 for no limit.</summary>
	public static void SetSourceImageMaxPixels(int max) => sourceImageMaxPixels_ = max;

	/// <summary>For how many frames a picture is kept that nobody draws; 0 for ever.</summary>
	public static void SetSourceImageValidateFrames(int frames) => sourceImageValidateFrames_ = frames;

	/// <summary>Gives up the pictures whose time is over. Comes once after every drawn frame.</summary>
	public static void UnuseExpirationImages()
	{
		for (int i = sourceImageList_.Count - 1; i >= 0; i--)
		{
			Image image = sourceImageList_[i];
			int frames = image.localSourceImageValidateFrames_ == -1
				? sourceImageValidateFrames_
				: image.localSourceImageValidateFrames_;
			if (image.HasPixels && frames > 0 && !image.lockExpiration_ && image.Age > frames)
				image.Expire();
		}
	}

	public bool IsExpiration() => !lockExpiration_;

	/// <summary>Says whether the picture may be given up, and after how many frames from now on; -1 for as many as all others.</summary>
	public void SetExpiration(bool yes, int validateFrames)
	{
		localSourceImageValidateFrames_ = validateFrames;
		lockExpiration_ = !yes;
		if (yes && HasPixels)
			Enlist();
	}

	private int Age => Config.checkCount_ - checkCount_;

	private void Enlist()
	{
		checkCount_ = Config.checkCount_;
		sourceImageList_.Remove(this);
		sourceImageList_.Add(this);
	}

	private void Expire()
	{
		if (IsReloadable)
			Unuse();
		else
			Dispose();
	}

	/// <summary>Makes room for the picture that was loaded last.</summary>
	private static void Evict()
	{
		while (IsOverLimit() && FindVictim() is { } victim)
		{
			if (Config.USE_UNUSE_CHECK && victim.Age == 1)
				Log.Info($"[{victim.name_}] use-unuse");
			victim.Expire();
		}
	}

	private static bool IsOverLimit() =>
		sourceImageMaxCount_ > 0 && sourceImageList_.Count(image => image.HasPixels) > sourceImageMaxCount_
		|| sourceImageMaxPixels_ > 0 && sourceImageList_.Sum(image => (long)image.Area) > sourceImageMaxPixels_;

	/// <summary>
	/// The picture that nobody has drawn for longest, of equally old ones the smallest. One that is locked only goes if it can
	/// load again.
	/// </summary>
	private static Image FindVictim() => sourceImageList_.SkipLast(1)
		.Where(image => image.HasPixels && (image.IsReloadable || !image.lockExpiration_))
		.MaxBy(image => image.Age * 1000L - image.Area / 100);
}
