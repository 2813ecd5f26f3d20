using System.Numerics;

namespace zorva.vessa.ui;

// How keys get into the keypads, whether from the keyboard or from buttons on the screen.
public partial class Canvas
{
	/// <summary>By key id, the keypad that the key was last pressed in: a widget may take the keys while it is held.</summary>
	private readonly Keypad[] pressedKeypads_ = new Keypad[32];
	private bool beginPhysicalInput_;

	/// <summary>The keypad that gets the presses: that of the topmost modal widget, or else the canvas's own.</summary>
	public Keypad GetFocusKeypad()
	{
		const int FLOAT_LAYER = 1000;
		FormManagerBase manager = FormManagerBase.GetInstance();
		Keypad focus = keypad_;
		int highest = int.MinValue;
		for (int i = 0; i < manager?.Count; i++)
		{
			FormBase form = manager.GetForm(i);
			foreach (UIComponent component in form.Components)
			{
				bool floating = component.DisplayMode == UIComponent.DisplayModes.Float;
				int layer = floating ? component.Layer + FLOAT_LAYER : component.Layer;
				if (!component.Visible || !component.Enable || component.KeyInputMode != UIComponent.KeyInputModes.Modal
					|| !floating && form != manager.GetTopForm() || layer < highest)
					continue;
				highest = layer;
				focus = component.Keypad;
			}
		}
		return focus;
	}

	/// <summary>Presses keys until <see cref="KeyUp(int)"/>; -1 for none.</summary>
	/// <param name="pulse">Shall they count as newly pressed?</param>
	public void KeyDown(int key, bool pulse)
	{
		if (key == -1)
			return;
		Keypad keypad = GetFocusKeypad();
		keypad.KeyDown(key, pulse, beginPhysicalInput_);
		for (int keys = key; keys != 0; keys &= keys - 1)
			pressedKeypads_[BitOperations.TrailingZeroCount(keys)] = keypad;
		surfaceManager_?.OnKeyDown(key);
	}

	public void KeyUp(int key)
	{
		if (key == -1)
			return;
		GetFocusKeypad().KeyUp(key, beginPhysicalInput_);
		for (int keys = key; keys != 0; keys &= keys - 1)
		{
			int id = BitOperations.TrailingZeroCount(keys);
			pressedKeypads_[id]?.KeyUp(1 << id, beginPhysicalInput_);
			pressedKeypads_[id] = null;
		}
		surfaceManager_?.OnKeyUp(key);
	}

	/// <inheritdoc cref="KeyUp(int)"/>
	public void KeyUp(Keys key) => KeyUp((int)key);

	/// <summary>Presses keys for the next frame; -1 for none.</summary>
	public void KeyClick(int key)
	{
		if (key == -1)
			return;
		GetFocusKeypad().KeyClick(key, beginPhysicalInput_);
		surfaceManager_?.OnKeyDown(key);
		surfaceManager_?.OnKeyUp(key);
	}

	/// <inheritdoc cref="KeyClick(int)"/>
	public void KeyClick(Keys key) => KeyClick((int)key);

	/// <summary>Makes keys count as newly pressed in this frame; -1 for none.</summary>
	public void KeyClickImmediate(int key)
	{
		if (key == -1)
			return;
		GetFocusKeypad().KeyClickImmediate(key, beginPhysicalInput_);
		surfaceManager_?.OnKeyDown(key);
		surfaceManager_?.OnKeyUp(key);
	}

	/// <inheritdoc cref="KeyClickImmediate(int)"/>
	public void KeyClickImmediate(Keys key) => KeyClickImmediate((int)key);

	/// <summary>What is pressed until <see cref="EndPhysicalInput"/> counts as pressed on a device.</summary>
	public void BeginPhysicalInput() => beginPhysicalInput_ = true;

	public void EndPhysicalInput() => beginPhysicalInput_ = false;
}
