using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.type;

namespace Content.Sprites;

/// <summary>The layers of a sprite while they are read.</summary>
internal sealed class Layers
{
	private readonly List<List<Step>> steps_ = [];

	/// <summary>Where the frame that is being put together begins; -1 without one.</summary>
	private int start_ = -1;

	/// <summary>The first layer that frames are put together of, and the next one.</summary>
	private int first_;
	private int next_;

	/// <summary>From the lowest to the highest. Each begins with the sprite.</summary>
	public IReadOnlyList<IReadOnlyList<Step>> Steps => steps_;

	/// <summary>For layouts and touches, by frames.</summary>
	public List<Rect> Areas { get; } = [];

	/// <summary>Length of the sprite.</summary>
	public int Frames { get; private set; } = 1;

	/// <summary>Puts together a frame from here on, on top of the layers that were there before.</summary>
	public void BeginFrame(int duration)
	{
		if (start_ < 0)
			first_ = steps_.Count;
		else
			EndFrame();
		start_ = start_ < 0 ? 0 : Frames;
		Frames = start_ + duration;
		next_ = first_;
	}

	/// <param name="number">Of the layer; null for the next one.</param>
	public void Add(List<Step> steps, int? number)
	{
		if (start_ < 0)
		{
			GetLayer(number ?? steps_.Count).AddRange(steps);
			Frames = Math.Max(Frames, steps.Sum(step => step.Frames));
			return;
		}
		next_ = number ?? next_;
		foreach (Step step in steps)
		{
			List<Step> layer = GetLayer(next_++);
			Fill(layer, start_);
			layer.Add(step with { Frames = Frames - start_ });
		}
	}

	/// <summary>Comes behind the last layer.</summary>
	public void End()
	{
		if (start_ >= 0)
			EndFrame();
		foreach (List<Step> layer in steps_)
			Fill(layer, 1);
	}

	/// <summary>A layer would go on with what it showed last.</summary>
	private void EndFrame()
	{
		foreach (List<Step> layer in steps_.Skip(first_))
			Fill(layer, Frames);
	}

	private List<Step> GetLayer(int number)
	{
		while (steps_.Count <= number)
			steps_.Add([]);
		return steps_[number];
	}

	/// <summary>Lets a layer show nothing until a frame.</summary>
	private static void Fill(List<Step> layer, int frame)
	{
		int missing = frame - layer.Sum(step => step.Frames);
		if (missing > 0)
			layer.Add(Step.Nothing with { Frames = missing });
	}
}
