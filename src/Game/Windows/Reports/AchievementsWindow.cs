namespace form;

/// <summary>What has been achieved, and the rewards.</summary>
internal sealed class AchievementsWindow : UnfinishedWindow;
