using System.Collections.Generic;
using System.Linq;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Memory is bounded by giving up pictures that nobody has drawn for a while, or the oldest when there are too many. Those
// that have a source load again when they are next drawn; the others are disposed.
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
	private bool isForceExpiration_;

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
			if (frames > 0 && !image.lockExpiration_ && image.Age > frames)
				image.Expire();
		}
	}

	public bool IsExpiration() => !lockExpiration_;

	/// <summary>Says whether the picture may be given up, and after how many frames; -1 for as many as all others.</summary>
	public void SetExpiration(bool yes, int validateFrames)
	{
		if (Source == null && !isCreateImage_)
		{
			isForceExpiration_ = yes;
			if (!yes)
				sourceImageList_.Remove(this);
			else if (picture_ != null || image_ != null)
				Enlist();
		}
		localSourceImageValidateFrames_ = validateFrames;
		lockExpiration_ = !yes;
	}

	private int Age => Config.checkCount_ - checkCount_;

	private void Enlist()
	{
		checkCount_ = Config.checkCount_;
		if (!sourceImageList_.Contains(this))
			sourceImageList_.Add(this);
	}

	private void Expire()
	{
		if (isCreateImage_ || isForceExpiration_)
			Dispose();
		else
			Unuse();
	}

	/// <summary>Makes room for the picture that was just loaded.</summary>
	private static void Evict()
	{
		if (sourceImageMaxCount_ <= 0 && sourceImageMaxPixels_ <= 0)
			return;
		// What lies in an atlas wouldn't free anything.
		List<Image> loaded = sourceImageList_.FindAll(image => image.picture_ != null);
		while (loaded.Count > 1 && IsOverLimit(loaded))
		{
			// The longest undrawn first; of equally old ones the smallest.
			Image victim = loaded.SkipLast(1).MaxBy(image => image.Age * 1000L - GetArea(image.picture_) / 100);
			if (Config.USE_UNUSE_CHECK && victim.Age == 1)
				Log.Info($"[{victim.name_}] use-unuse");
			loaded.Remove(victim);
			victim.Expire();
		}
	}

	private static bool IsOverLimit(List<Image> loaded) =>
		sourceImageMaxCount_ > 0 && loaded.Count > sourceImageMaxCount_
		|| sourceImageMaxPixels_ > 0 && loaded.Sum(image => (long)GetArea(image.picture_)) > sourceImageMaxPixels_;
}
