using Host;

namespace zorva.vessa.graphics;

public partial class Offscreen
{
	/// <summary>How often a picture is blurred after it was painted.</summary>
	private const int BLUR_FRAMES = 3;

	private bool blur_;

	/// <summary>Null until the first blur.</summary>
	private Blur blurEffect_;

	/// <summary>How often the present picture was blurred.</summary>
	private int blurFrame_;

	/// <summary>Is the picture blurred? Texts, balloons and touch areas aren't on it then.</summary>
	public bool Blur
	{
		get => blur_;
		set
		{
			if (blur_ == value)
				return;
			blur_ = value;
			blurFrame_ = 0;
			if (blur_)
				image_.ClearTasks();
		}
	}

	private void UpdateBlur(bool changed)
	{
		if (!blur_)
			return;
		if (changed)
		{
			blurFrame_ = 0;
			image_.ClearTasks();
		}
		if (blurFrame_ == BLUR_FRAMES)
			return;
		blurFrame_++;
		ITarget before = BeginTarget();
		blurEffect_ ??= new Blur();
		blurEffect_.Apply(image_.Target);
		Machine.Current.Drawing.Target = before;
	}
}
