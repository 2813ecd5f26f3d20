namespace Paint;

/// <summary>Walking is a step, standing, the other step and standing again.</summary>
internal enum Pose
{
	Stand,
	Step,
	OtherStep,
	Sit,
	Wave,
	Clap,
}
