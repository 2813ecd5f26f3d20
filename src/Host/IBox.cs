using System.Collections.Generic;

namespace Host;

/// <summary>What takes the program's place on the screen until the player has answered it.</summary>
public interface IBox
{
	/// <summary>Its message, or what the player has written.</summary>
	string Text { get; }

	/// <summary>Captions from left to right.</summary>
	IReadOnlyList<string> Buttons { get; }

	/// <summary>Ends the box after the current frame.</summary>
	bool Answered { get; }

	/// <summary>Once, before the first update.</summary>
	/// <param name="behind">The picture that the window shows.</param>
	void Start(Picture behind);
	void Update();

	/// <summary>After each update, with the screen as the drawing target.</summary>
	void Repaint();
	void Press(int button);

	/// <summary>The player closed the window, or the program quits.</summary>
	void Cancel();
}
