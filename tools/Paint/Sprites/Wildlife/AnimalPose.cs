namespace Paint;

internal enum AnimalPose
{
	Stand,
	Step,
	OtherStep,
	Rest,
	Eat,

	/// <summary>With its wings up, or in the middle of a leap.</summary>
	Fly,

	/// <summary>With its wings down.</summary>
	Glide,
}
