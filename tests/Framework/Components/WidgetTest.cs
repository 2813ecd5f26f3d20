using System;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>A form that shows one widget on a view of 240 x 342.</summary>
public abstract class WidgetTest : ViewTest
{
	/// <summary>Shows a widget, and runs it for some frames.</summary>
	private protected T Add<T>(Func<T> make, int frames = 1)
		where T : UIComponent
	{
		Show();
		WidgetPictures.Show();
		form_.Heard = [];
		T widget = form_.AddComponent(make());
		form_.Updating = form_.UpdateComponents;
		form_.Drawing = form_.DrawComponents;
		machine_.Step(frames);
		return widget;
	}

	/// <summary>Presses a key for a frame, and lets go of it in the next.</summary>
	private protected void Press(int key)
	{
		Canvas.GetInstance().KeyClick(key);
		machine_.Step(2);
	}
}
