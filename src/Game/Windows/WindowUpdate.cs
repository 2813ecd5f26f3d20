namespace form;

/// <summary>What an update of a window leaves to its form.</summary>
internal enum WindowUpdate
{
	/// <summary>The soft key that goes back closes the window.</summary>
	GoOn,

	/// <summary>Nothing more happens in this update.</summary>
	Done,
}
